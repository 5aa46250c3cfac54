using System.Collections;

namespace InGame;

/// <summary>
/// What one character does in one turn. A started act is stepped once per frame until it has finished: a manual one by
/// <see cref="Update"/>, any other by its routine.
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

    protected bool IsRunFinished { get; set; }

    /// <summary>One step; the act starts with the first.</summary>
    public void UpdateAct(MainSystem sys) => throw new NotImplementedException();

    /// <summary>Drops an act that has never started.</summary>
    public void Terminate() => throw new NotImplementedException();

    /// <summary>Asked before the start: whether the act has lost its point.</summary>
    public virtual bool IsInvalid() => false;

    public virtual bool IsManualUpdate() => false;

    public virtual PlayerActRecord ToPlayerActRecord() => default;

    protected virtual IEnumerator StartRun(MainSystem sys) => throw new NotImplementedException();

    protected virtual IEnumerator Run(MainSystem sys) => throw new NotImplementedException();

    protected virtual IEnumerator RunAdditional(MainSystem sys) => throw new NotImplementedException();

    protected virtual void OnFinished(MainSystem sys)
    {
    }

    protected virtual void Update(MainSystem sys)
    {
    }
}
