using System.Collections;
using Pelvane.Gloamvale.ResourceModel;

namespace InGame;

/// <summary>A monster uses its skill, or one that it is handed.</summary>
public sealed class ActEnemySkillAttack(Enemy enemy, CharacterBase target, Loc? targetLoc, SkillBase? skill)
    : ActEnemyBase(enemy)
{
    private readonly SkillBase _skill = skill ?? enemy.Skill;
    private bool _isKeep = true;

    public override bool IsKeepEvenIfActorDead => _isKeep;

    public override bool IsInvalid() =>
        target.Hp < 1
        || (target is Player player && !_skill.IsValidApply(player, player.Loc))
        || (targetLoc is { } loc && target.Loc != loc);

    protected override IEnumerator Run(MainSystem sys)
    {
        Enemy.TurnAround(target);
        if (!string.IsNullOrEmpty(Enemy.SkillInvokeMessage))
        {
            sys.MessageFormat(Enemy.SkillInvokeMessage, Enemy.Name);
        }

        yield return Move(sys);
        yield return _skill.Apply(Enemy, target, sys);
        _isKeep = false;
    }

    private IEnumerator Move(MainSystem sys)
    {
        switch (Enemy.SkillMotionType)
        {
            case SkillMotionType.OnlyPlay:
                sys.Play(
                    EnemyPicture.IsSuccubus(Enemy.ImageId) ? SoundEffects.EnemySuccubusSkill
                    : EnemyPicture.IsFairy(Enemy.ImageId) ? SoundEffects.EnemyFairySkill
                    : null);
                yield return Enemy.ActionSkill(Enemy.Dir);
                break;
            case SkillMotionType.Attack:
                if (Enemy.SkillId is SkillType.StealGold or SkillType.StealItem)
                {
                    sys.Play(SoundEffects.EnemySteal);
                }

                yield return RunAct(new ActEnemyAttackPretense(Enemy, target), sys);
                break;
        }
    }

    /// <summary>Plays another act as a part of this one.</summary>
    private static IEnumerator RunAct(Act act, MainSystem sys)
    {
        while (!act.IsFinished)
        {
            act.UpdateAct(sys);
            yield return null;
        }
    }
}
