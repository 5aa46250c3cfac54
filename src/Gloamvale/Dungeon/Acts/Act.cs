using System.Collections;
using GeneratedCommon.ApplicationModel;
using GeneratedCommon.Tasks;
using PvCommon;

namespace InGame;

/// <summary>
/// What one character does in one turn. A started act is stepped once per frame until it has finished: a manual one by
/// <see cref="Update"/>, any other by its routine. One that fails is reported and ends like the others.
/// </summary>
public abstract class Act(CharacterBase actor)
{
    public CharacterBase Actor { get; } = actor;

    public bool IsFinished { get; private set; }

    public bool IsStarted { get; private set; }

    public bool IsRunning => IsStarted && !IsFinished;

    /// <summary>How many of the actor's acts in this turn it uses up.</summary>
    public virtual int ConsumptionActCount => 1;

    public virtual bool IsMoveNextFloorRequested => false;

    public virtual bool IsEscape => false;

    /// <summary>Whether a started act is waited for although its actor has died.</summary>
    public virtual bool IsKeepEvenIfActorDead => false;

    public virtual SkillEscapeDungeonType EscapeType => SkillEscapeDungeonType.OnlyWeaponAndShield;

    /// <summary>Whether the run is to be saved at the end of the turn.</summary>
    public virtual bool ShouldSaveInterruptionData => false;

    /// <summary>Set when the act has done everything; its next step finishes it.</summary>
    protected bool IsRunFinished { get; set; }

    /// <summary>One step; the act starts with the first.</summary>
    public void UpdateAct(MainSystem sys)
    {
        if (IsFinished)
        {
            return;
        }

        if (!IsStarted)
        {
            IsStarted = true;
            if (!IsManualUpdate())
            {
                TaskHelper.StartCoroutine(RunToEnd(sys), sys.NavigationToken).FireAndForget();
            }
        }

        if (IsManualUpdate())
        {
            UpdateSafely(sys);
        }

        if (IsRunFinished)
        {
            Finish(sys);
        }
    }

    /// <summary>Drops an act that has never started. Those who don't see or think straight have lost it all the same.</summary>
    public void Terminate()
    {
        if (Actor is Enemy && Actor.IsStatusAny(StatusType.Confusion, StatusType.Blindness))
        {
            Actor.ConsumeActCount(ConsumptionActCount);
        }

        IsFinished = true;
    }

    /// <summary>Asked before the start: whether the act has lost its point.</summary>
    public virtual bool IsInvalid() => false;

    public virtual bool IsManualUpdate() => false;

    public virtual PlayerActRecord ToPlayerActRecord() => default;

    protected static float GetMovingPositionZ(Loc src, Loc dst) => SSCharacter.GetMovingPositionZ(src, dst);

    /// <summary>
    /// The part of its way that a step has covered. The duration is rounded up to whole frames: otherwise the last frame would
    /// cover less than the others, and a long walk would stutter at every cell.
    /// </summary>
    protected static float GetStepShare(float elapsed, float duration)
    {
        const float RoundingError = 0.01f;
        return elapsed * Time.StepsPerSecond / MathF.Ceiling(duration * Time.StepsPerSecond - RoundingError);
    }

    protected virtual IEnumerator StartRun(MainSystem sys)
    {
        yield return Run(sys);
        yield return RunAdditional(sys);
        if (sys.IsPlayerStandingOnWater())
        {
            sys.MessageFormat(TermDefinition.DungeonPage.SweptAwayFormat, sys.Player.Name);
            yield return sys.WarpPlayer();
        }
    }

    protected virtual IEnumerator Run(MainSystem sys)
    {
        yield break;
    }

    protected virtual IEnumerator RunAdditional(MainSystem sys)
    {
        yield break;
    }

    protected virtual void OnFinished(MainSystem sys)
    {
    }

    protected virtual void Update(MainSystem sys)
    {
    }

    private void UpdateSafely(MainSystem sys)
    {
        try
        {
            Update(sys);
        }
        catch (Exception exception)
        {
            Application.Current.ReportUnhandledException(exception);
            IsRunFinished = true;
        }
    }

    private IEnumerator RunToEnd(MainSystem sys)
    {
        try
        {
            yield return StartRun(sys);
        }
        finally
        {
            IsRunFinished = true;
        }
    }

    private void Finish(MainSystem sys)
    {
        try
        {
            OnFinished(sys);
        }
        catch (Exception exception)
        {
            Application.Current.ReportUnhandledException(exception);
        }

        Actor.ConsumeActCount(ConsumptionActCount);
        IsFinished = true;
        if (this is ActPlayerBase && sys.ReplayManager.IsRecording)
        {
            Record(sys.ReplayManager);
        }

        sys.TransferDramaQueue(GameState.Act);
    }

    private void Record(ReplayManager replayManager)
    {
        var record = ToPlayerActRecord();
        if (record.Type != PlayerActType.Discard)
        {
            record.SetItemSorted(replayManager.ItemSorted);
            replayManager.AddPlayerActRecord(record);
        }
    }
}
