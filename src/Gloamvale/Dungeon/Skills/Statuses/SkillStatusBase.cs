using System.Collections;
using Pelvane.Gloamvale.ResourceModel;
using PvCommon.Audio;

namespace InGame;

/// <summary>Puts a status on somebody. Unless a class says otherwise it looks and sounds like a boon.</summary>
public abstract class SkillStatusBase(Skill? skill, SkillOwner skillOwner) : SkillBase(skill, skillOwner)
{
    private bool _isStatusApplied;

    protected abstract StatusType StatusType { get; }

    /// <summary>Every other way has no effect, and says so.</summary>
    protected virtual SkillWays Ways => SkillWays.All;

    protected virtual IPlayList? ApplyingEffectSe => SoundEffects.EffectStatusRise;

    protected virtual IPlayList AppliedSe => SoundEffects.EffectGoodness2;

    protected virtual bool IsSkipApplyEffectInOutOfScreen => false;

    /// <summary>Whether nobody hears of it when it fails.</summary>
    protected virtual bool IsFailureSilent => false;

    /// <summary>Time to enjoy it, in seconds.</summary>
    protected virtual float Rest => 0;

    public sealed override IEnumerator Use(CharacterBase sender, MainSystem sys) => Affect(SkillWays.Use, sender, sys);

    public sealed override IEnumerator Hit(CharacterBase sender, CharacterBase target, MainSystem sys) =>
        Affect(SkillWays.Hit, target, sys);

    public sealed override IEnumerator Apply(Enemy sender, CharacterBase target, MainSystem sys) =>
        Affect(SkillWays.Apply, target, sys);

    protected virtual IEnumerator ApplyingEffect(CharacterBase target) => SSEffect.Rise(target);

    /// <summary>Whether the status means anything to such a character.</summary>
    protected virtual bool CanAffect(CharacterBase target) => true;

    protected virtual StatusParams CreateStatusParams(CharacterBase target) => new(Values);

    protected virtual void OnApplied(CharacterBase target, MainSystem sys)
    {
    }

    private IEnumerator Affect(SkillWays way, CharacterBase target, MainSystem sys)
    {
        if (!Ways.HasFlag(way) || !CanAffect(target))
        {
            yield return LogNotWorking(sys);
            yield break;
        }

        _isStatusApplied = false;
        yield return Run(target, sys);
        if (Rest > 0)
        {
            yield return new WaitForSeconds(Rest);
        }

        if (_isStatusApplied && target is Player)
        {
            yield return sys.PostPlayerStatusAdded(StatusType);
        }
    }

    private IEnumerator Run(CharacterBase target, MainSystem sys)
    {
        if (Value1 < 1)
        {
            yield break;
        }

        var statusParams = CreateStatusParams(target);
        if (target.IsStatus(StatusType) && !target.CanOverwriteStatus(StatusType, statusParams))
        {
            yield return IsFailureSilent ? Nothing() : LogAlreadyInStatus(StatusType, sys);
            yield break;
        }

        if (target.DrawStatusAilmentGuardProbability(StatusType, sys.Random))
        {
            yield return IsFailureSilent ? Nothing() : EffectPopupResist(target, sys);
            yield break;
        }

        // Traps have shown their own effect already.
        var isShown = !IsSkipApplyEffectInOutOfScreen || Utils.InScreen(target, sys);
        if (isShown && Owner.SkillOwnerType != SkillOwnerType.Trap)
        {
            sys.Play(ApplyingEffectSe);
            yield return ApplyingEffect(target);
        }

        _isStatusApplied = target.ApplyStatus(StatusType, statusParams);
        if (!_isStatusApplied)
        {
            yield break;
        }

        if (isShown)
        {
            sys.Play(AppliedSe);
        }

        if (StatusType.GetDisplayName().Length > 0)
        {
            yield return LogApplyStatus(target, StatusType, sys);
        }

        OnApplied(target, sys);
    }
}
