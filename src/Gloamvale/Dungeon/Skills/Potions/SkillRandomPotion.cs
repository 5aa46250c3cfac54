using System.Collections;

namespace InGame;

/// <summary>Turns out to be one of the dungeon's other potions.</summary>
public sealed class SkillRandomPotion(Skill? skill, SkillOwner skillOwner) : SkillBase(skill, skillOwner)
{
    public override IEnumerator Use(CharacterBase sender, MainSystem sys)
    {
        yield return DrawSkill(sys).Use(sender, sys);
    }

    public override IEnumerator Hit(CharacterBase sender, CharacterBase target, MainSystem sys)
    {
        yield return DrawSkill(sys).Hit(sender, target, sys);
    }

    private SkillBase DrawSkill(MainSystem sys) => SkillFactory.Create(RandomChooseItemMasterOrNull(sys)?.Skill, Owner);

    // One of its own kind would only draw again, perhaps for ever.
    private ItemMaster? RandomChooseItemMasterOrNull(MainSystem sys) =>
        sys.RandomChooseCurrentDungeonDropItemOrNull(ItemCategoryType.Potion, master => Values.Contains(master.Id) || master.SkillId == SkillId);
}
