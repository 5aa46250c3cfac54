using PvCommon.UI.Controls;
using Quarn;
using TaskNavigation.Behaviours;
using TaskStateMachine;

namespace PvCommon.Tests.Navigation;

/// <summary>A page that leads where the test says.</summary>
internal abstract class TestPage : PageViewBase<TestScene>
{
    public void GoTo(TransitionKey key) => NavigateTo(key);

    public static Template Template<TPage>()
        where TPage : TestPage, new() => Quarn.Template.For("Pages/" + typeof(TPage).Name, static () =>
        {
            var page = new QuarnObject(typeof(TPage).Name, RectTransform.Fill());
            page.AddComponent(new CanvasGroup());
            page.AddChild("child", new RectTransform(), new CommonView());
            return page.AddComponent<TPage>();
        });
}

/// <summary>Is shown again when its group is entered anew.</summary>
internal sealed class HomePage : TestPage;

internal sealed class RanchPage : TestPage, INonrecyclablePage;

/// <summary>Waits out of sight while another page is shown.</summary>
internal sealed class AttachePage : TestPage, ICacheablePage
{
    public List<string> Calls { get; } = [];

    /// <summary>Keeps the page from waiting.</summary>
    public Exception? Failure { get; set; }

    public void OnCaching()
    {
        Calls.Add("caching");
        if (Failure is not null)
        {
            throw Failure;
        }
    }

    public void OnCached() => Calls.Add("cached");

    public void OnRecycled() => Calls.Add("recycled");
}
