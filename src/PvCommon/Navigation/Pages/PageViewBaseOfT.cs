using Quarn;

namespace TaskNavigation.Behaviours;

/// <summary>A page that knows its program's own main scene. Opened without one, it has the program started at its group.</summary>
public abstract class PageViewBase<TMainScene> : PageViewBase
    where TMainScene : MainSceneBase
{
    public TMainScene? MainScene => (TMainScene?)MainSceneBase;

    /// <summary>The model of the group at which the program starts when this page is opened alone.</summary>
    protected virtual Type? ViewModelType => null;

    /// <summary>The state of that group; without one, its first.</summary>
    protected virtual int? PageStateId => null;

    protected override void AwakeInternal()
    {
        base.AwakeInternal();
        if (!IsLoadCompleted)
        {
            var root = Object;
            while (root.Parent is { } parent)
            {
                root = parent;
            }

            new QuarnObject("DebugNavigateObject").AddComponent<DebugNavigateBehaviour>().StartNavigate(root, ViewModelType, PageStateId);
        }
    }
}
