using GeneratedCommon.ApplicationModel;
using Quarn;

namespace PvCommon;

/// <summary>Gives the main thread its synchronization context and runs what was posted to it, once per frame.</summary>
public sealed class QuarnSynchronizationContextUpdaterBehaviour : SingletonBehaviour<QuarnSynchronizationContextUpdaterBehaviour>
{
    private readonly UpdatableSynchronizationContext _context = new();

    protected override FramePhase Phase => FramePhase.Posted;

    protected override void AwakeInternal()
    {
        Install();
        Application.Current.SetSynchronizationContext(_context);
    }

    protected override void Start() => Install();

    protected override void Update()
    {
        Install();
        _context.Update();
    }

    protected override void OnDestroy()
    {
        var drain = new ExitDrain("The main thread's context", _context.Count);
        _context.Stop(() =>
        {
            drain.Report(_context.Count);
            return drain.IsOver;
        });
    }

    // Code around the frame loop, such as a test runner, may have put its own context in place.
    private void Install()
    {
        if (SynchronizationContext.Current != _context)
        {
            SynchronizationContext.SetSynchronizationContext(_context);
        }
    }
}
