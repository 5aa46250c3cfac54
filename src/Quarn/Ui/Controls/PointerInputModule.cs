namespace Quarn;

/// <summary>
/// Stands between the devices and the <see cref="EventSystem"/>. Of the enabled modules one is active at a time: the first
/// that asks for it, or else the one that was active before.
/// </summary>
public abstract class PointerInputModule : QuarnBehaviour
{
    protected EventSystem Events => Object.World.Events;

    /// <summary>Called for every module at the start of a frame, active or not.</summary>
    public virtual void UpdateModule()
    {
    }

    /// <summary>Whether the module's devices are there.</summary>
    public virtual bool IsModuleSupported() => true;

    /// <summary>Whether the module wants to take over in this frame.</summary>
    public virtual bool ShouldActivateModule() => Enabled && Object.ActiveInHierarchy;

    public virtual void ActivateModule()
    {
    }

    public virtual void DeactivateModule()
    {
    }

    /// <summary>Hands this frame's input to the interface; called for the active module only.</summary>
    public virtual void Process() => Events.Dispatch();

    protected override void OnEnable() => Events.Modules.Add(this);

    protected override void OnDisable() => Events.Modules.Remove(this);
}
