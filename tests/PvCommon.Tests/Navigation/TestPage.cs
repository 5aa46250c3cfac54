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
