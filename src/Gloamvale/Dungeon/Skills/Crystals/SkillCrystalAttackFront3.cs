using System.Collections;

namespace InGame;

/// <summary>A slash over the three cells ahead.</summary>
public sealed class SkillCrystalAttackFront3(Skill? skill, SkillOwner skillOwner) : SkillBase(skill, skillOwner)
{
    public float DamageFactor => Value1 / 100f;

    public int EffectType => Value2;

    /// <summary>A large monster is struck once. The action gets whoever is hit, before the damage.</summary>
    public static IEnumerator Exec(CharacterBase sender, float damageFactor, int effectType, Action<Enemy>? preActionOnHit, MainSystem sys)
    {
        var player = (Player)sender;
        var targets = Array.ConvertAll(SkillTargets.GetFront3(player), dir => sys.FindEnemy(player.Loc.Forward(dir)));
        var blows = targets.Select((target, i) => target is null || targets.Take(i).Contains(target)
            ? null
            : ProcPlayerDirectAttack.RunNoAttackAnimation(player, target, damageFactor, preActionOnHit, sys));
        yield return CharacterUtils.CrystalAttackFront3(player, [.. blows], effectType, sys);
    }

    public override IEnumerator Use(CharacterBase sender, MainSystem sys) => Exec(sender, DamageFactor, EffectType, preActionOnHit: null, sys);
}
