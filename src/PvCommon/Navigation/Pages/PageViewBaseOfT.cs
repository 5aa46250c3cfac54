namespace TaskNavigation.Behaviours;

/// <summary>A page that knows its program's own main scene.</summary>
public abstract class PageViewBase<TMainScene> : PageViewBase
    where TMainScene : MainSceneBase
{
    public TMainScene? MainScene => (TMainScene?)MainSceneBase;
}
