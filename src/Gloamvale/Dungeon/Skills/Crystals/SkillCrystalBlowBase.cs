using System.Collections;
using Pelvane.Gloamvale;

namespace InGame;

/// <summary>Strikes the monster ahead, or the air.</summary>
public abstract class SkillCrystalBlowBase(Skill? skill, SkillOwner skillOwner) : SkillBase(skill, skillOwner)
{
    public override IEnumerator Use(CharacterBase sender, MainSystem sys)
    {
        var player = (Player)sender;
        yield return Strike(player, FindTarget(player, sys), sys);
    }

    /// <summary>The monster ahead, if no corner is in the way.</summary>
    protected static Enemy? FindTarget(Player player, MainSystem sys) =>
        player.IsReachAttack(player.Dir, sys.Floor) ? sys.FindEnemy(player.Front()) : null;

    protected IEnumerator Strike(Player player, Enemy? target, MainSystem sys) =>
        target is null ? ProcPlayerSwing.Run(player, sys) : StrikeEnemy(player, target, sys);

    /// <summary>An ordinary blow, which may miss.</summary>
    protected virtual IEnumerator StrikeEnemy(Player player, Enemy target, MainSystem sys) =>
        ProcPlayerDirectAttack.Run(player, target, sys);
}
