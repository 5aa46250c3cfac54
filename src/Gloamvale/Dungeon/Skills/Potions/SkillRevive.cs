using System.Collections;

namespace InGame;

/// <summary>Saves who carries it, not who drinks it.</summary>
public sealed class SkillRevive(Skill? skill, SkillOwner skillOwner) : SkillBase(skill, skillOwner)
{
    public override IEnumerator Use(CharacterBase sender, MainSystem sys) => LogNotWorking(sys);

    public override IEnumerator Hit(CharacterBase sender, CharacterBase target, MainSystem sys) => LogNotWorking(sys);
}
