using InGame;
using Pelvane.Gloamvale;

namespace Gloamvale.Play.Tests.Runs.Skills;

public sealed class PoisonTests
{
    [Theory]
    [InlineData(1, true)]
    [InlineData(0, false)]
    public void OnlyWhoSurvivesAPoisonousBlowIsPoisoned(int hp, bool isPoisoned)
    {
        using var arena = new Arena();
        arena.Prepare(new Loc(3, 3));
        var victim = arena.AddMonster("Victim", new Loc(3, 5));
        victim.HpData.Value = new HpData(hp, 100);

        arena.Play(new SkillSideEffectPoison(new Skill(SkillType.SideEffectPoison, [5, 1, 5, 1]), new SkillOwner(SkillOwnerType.Enemy, SkillType.SideEffectPoison)).ApplySideEffect(victim, arena.Sys));

        Assert.Equal(isPoisoned, victim.IsStatus(StatusType.PersistentPoison));
    }
}
