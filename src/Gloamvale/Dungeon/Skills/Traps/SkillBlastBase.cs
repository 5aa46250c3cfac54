using System.Collections;

namespace InGame;

/// <summary>An explosion. Bombs next to it go off as well.</summary>
public abstract class SkillBlastBase(Skill? skill, SkillOwner skillOwner) : SkillBase(skill, skillOwner)
{
    protected IEnumerator BlastInternal(
        CharacterBase? sender,
        Loc senderLoc,
        BlastDamage senderDamage,
        BlastDamage playerInvolvedDamage,
        BlastDamage enemyInvolvedDamage,
        MainSystem sys)
    {
        var bombs = sys.CollectNeighborEnemies(senderLoc).ToLookup(
            enemy => enemy.StrategyType == StrategyType.Blast && !enemy.IsStatus(StatusType.Seal));
        var cause = Owner.ToDamageCause();
        foreach (var bomb in bombs[true])
        {
            bomb.DamageHp(bomb.Hp - 1, cause, sys.Random);
        }

        yield return ProcBlast.Execute(
            sender, senderLoc, [.. bombs[false]], [.. bombs[true]], cause, senderDamage, playerInvolvedDamage, enemyInvolvedDamage, sys);
    }
}
