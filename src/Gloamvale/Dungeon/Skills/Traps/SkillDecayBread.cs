using System.Collections;

namespace InGame;

public sealed class SkillDecayBread(Skill? skill, SkillOwner skillOwner) : SkillBase(skill, skillOwner)
{
    public override IEnumerator Use(CharacterBase sender, MainSystem sys)
    {
        if (sender is Player player
            && sys.DungeonSettingMaster.RottenFoodItemMaster is { } rottenFood
            && player.DecayBread(rottenFood, sys.DungeonItemIdentificationFlags))
        {
            yield return sys.EffectMessage(TermDefinition.DungeonPage.SkillDecayBread);
        }
    }
}
