using System.Collections;
using Pelvane.Gloamvale.ResourceModel;

namespace InGame;

/// <summary>A beam as wide as the dragon, which burns everybody up to the next wall.</summary>
public sealed class SkillBossDragonBeam(Skill? skill, SkillOwner skillOwner) : SkillBase(skill, skillOwner)
{
    private const int ChargeFrame = 10;
    private const int DamageFrame = 70;

    public override IEnumerator Apply(Enemy sender, CharacterBase target, MainSystem sys)
    {
        yield return sender.StartSkill(ChargeFrame);
        var (targets, length) = FindTargets(sender, target, sys);
        if (sender.Dir is Dir.N or Dir.NE or Dir.NW)
        {
            sender.BringToFront();
        }

        using var beam = new DragonBeam(sender, length);
        sys.Play(SoundEffects.EnemyBeamAttack1);

        // The damage waits for a frame of the pose that the beam ends, so it must see each frame first.
        yield return sys.Parallel(Damage(sender, targets, sys), beam.Charge(), beam.Play(sys));
    }

    /// <summary>A large monster is hit once for each of its cells on the way.</summary>
    private static (List<CharacterBase> Targets, int Length) FindTargets(Enemy sender, CharacterBase target, MainSystem sys)
    {
        List<CharacterBase> targets = [target];
        var (front, dir) = Utils.CalcFrontQuad(sender.Loc, target.Loc);
        var length = 0;
        for (; !front.Any(sys.IsWallCell); length++)
        {
            front = Array.ConvertAll(front, loc => loc.Forward(dir));
            targets.AddRange(front.Select(sys.FindEnemy).CollectNotNull());
        }

        return (targets, length);
    }

    private IEnumerator Damage(Enemy sender, List<CharacterBase> targets, MainSystem sys)
    {
        yield return sender.WaitAnimation(DamageFrame);
        var hits = targets.ConvertAll(target =>
            (Target: target, Damage: SkillBossSkillAttack.DarknessReduction(target, DrawDamage(sys))));
        yield return sys.Parallel([.. hits.GroupBy(hit => hit.Target, hit => hit.Damage).Select(Burn)]);

        // One hit after another, since nobody dies twice.
        IEnumerator Burn(IGrouping<CharacterBase, int> burns)
        {
            foreach (var damage in burns)
            {
                yield return DamageFixed(burns.Key, damage, sender, sys);
                if (burns.Key.Hp < 1)
                {
                    yield break;
                }
            }
        }
    }
}
