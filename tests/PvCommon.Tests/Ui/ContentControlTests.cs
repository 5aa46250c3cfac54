using PvCommon.UI.Controls;
using Quarn;

namespace PvCommon.Tests.Ui;

public sealed class ContentControlTests
{
    private static readonly Template Plain = new("Plain", static () =>
    {
        var view = new QuarnObject("Plain", new RectTransform());
        view.AddComponent<CommonView>();
        return view;
    });

    private readonly FrameLoop _loop = Boot.Start();

    [Theory]
    [InlineData(ContentControl.ContentRecyclingMode.Clear, false)]
    [InlineData(ContentControl.ContentRecyclingMode.Recycle, true)]
    public void TheContentFollowsTheTypeOfTheDataContext(ContentControl.ContentRecyclingMode mode, bool keepsView)
    {
        var control = Add(new ContentControl { ContentPrefab = Plain, ContentPrefabs = [RowView.Template], RecyclingMode = mode });
        control.DataContext = new Model(1, "a");
        _loop.Step();
        var first = control.Content;
        Assert.Equal("a", first?.GetComponent<RowView>()?.Label.Content);

        control.DataContext = new Model(2, "b");
        _loop.Step();
        Assert.Equal(keepsView, first.Exists());
        Assert.Equal("b", control.Content?.GetComponent<RowView>()?.Label.Content);

        control.DataContext = 3;
        Assert.Equal("Plain", control.Content?.Name);
        Assert.False(first.Exists());
        control.DataContext = null;
        Assert.Null(control.Content);
        Assert.Empty(control.Transform.Children);
    }

    [Fact]
    public void TheControlPassesTheEventsOfItsContentOn()
    {
        var player = new HeadlessPlayer(_loop);
        var control = Add(new ContentControl { ContentPrefabs = [RowView.Template] });
        var senders = new List<object?>();
        control.Click.Subscribe(e => senders.Add(e.Sender));
        control.DataContext = new Model(1, "a");
        _loop.Step(2);
        player.Click("a");
        Assert.Equal([control.Content?.GetComponent<RowView>()], senders);
    }

    [Fact]
    public void ATemplateInTheTypedListHasToNameItsType()
    {
        var control = Add(new ContentControl { ContentPrefabs = [Plain] });
        _loop.Step();
        var error = Assert.Throws<InvalidOperationException>(() => control.DataContext = 3);
        Assert.Equal("Missing IDataContextType in Plain", error.Message);
    }

    private static ContentControl Add(ContentControl control) =>
        Canvas.Create("page").Object.AddChild("control", RectTransform.Fill(), control);
}
