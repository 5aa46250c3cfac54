namespace PvCommon.Tests.Tasks;

internal static class ContextExtensions
{
    /// <summary>Runs the action as if the context had called it.</summary>
    public static void Run(this SynchronizationContext context, Action action)
    {
        var before = SynchronizationContext.Current;
        SynchronizationContext.SetSynchronizationContext(context);
        try
        {
            action();
        }
        finally
        {
            SynchronizationContext.SetSynchronizationContext(before);
        }
    }

    public static void RunPosted(this UpdatableSynchronizationContext context) => context.Run(context.Update);
}
