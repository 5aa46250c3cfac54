/*
 * Checks how values kept on nodes of an object tree are found by key, and how clearing data
 * contexts runs down the tree. A search starts at a view and climbs to the nearest node that has
 * the key. Disposing what a registration returned takes its value back. The test framework makes a
 * new instance for each test, so each one gets its own loop and root, and the loop must start
 * before the root is made.
 */
using PvCommon.UI.Controls;
using Quarn;

namespace PvCommon.Tests.Ui;

public sealed class DataBagTests
{
    private readonly FrameLoop _loop = Boot.Start();
    private readonly FrameworkRootElement _root = new QuarnObject("root").AddComponent<Root>();

    [Fact]
    public void TheNearestNodeThatHasTheKeyAnswers()
    {
        // The objects "panel" and "plain" carry no node, so a search from the view has to climb
        // past them.
        var page = Add("page", new QuarnObject("panel", parent: _root.Object));
        var view = Add("view", new QuarnObject("plain", parent: page.Object));
        // This node has no parent at all, yet it still gets the root's value below.
        var elsewhere = Add("elsewhere", null);
        using var atRoot = _root.SetDataBagValue<IFormatProvider>(System.Globalization.CultureInfo.InvariantCulture);
        Assert.Same(System.Globalization.CultureInfo.InvariantCulture, view.GetDataBagValue<IFormatProvider>());
        Assert.Same(System.Globalization.CultureInfo.InvariantCulture, elsewhere.GetDataBagValue<IFormatProvider>());

        // A stored null counts as an answer: it hides the root's value until it is disposed.
        var atPage = page.SetDataBagValue<IFormatProvider?>(null);
        Assert.Null(view.GetDataBagValue<IFormatProvider>());
        atPage.Dispose();
        Assert.NotNull(view.GetDataBagValue<IFormatProvider>());

        // The short type name is the key used when none is given, so the typed search meets a
        // string here and fails on the cast.
        page.SetDataBagValue("IFormatProvider", "a text");
        Assert.Throws<InvalidCastException>(() => view.GetDataBagValue<IFormatProvider>());
        // A key found nowhere gives the default of the type, 0 for int.
        Assert.Equal(0, view.GetDataBagValue<int>("nowhere"));
    }

    [Fact]
    public void AnOldRegistrationKeepsItsHandsOffANewerService()
    {
        var former = _root.SetDataBagValue("service", "former");
        var newer = _root.SetDataBagValue("service", "newer");
        former.Dispose();
        Assert.Equal("newer", _root.GetDataBagValue<string>("service"));
        newer.Dispose();
        Assert.Null(_root.GetDataBagValue<string>("service"));
    }

    [Fact]
    public void ASecondNodeOnTheRootObjectDoesNotTrapASearch()
    {
        var second = _root.Object.AddComponent<FrameworkElement>();
        var view = Add("view", _root.Object);
        // The search has to end here with null and not circle between the two nodes on the root
        // object.
        Assert.Null(view.GetDataBagValue<string>("nowhere"));
        second.SetDataBagValue("here", "found");
        Assert.Equal("found", view.GetDataBagValue<string>("here"));
    }

    [Fact]
    public void ClearingATreeReachesHiddenViews()
    {
        var view = Add("view", new QuarnObject("panel", parent: _root.Object));
        view.DataContext = "data";
        view.Object.ActiveSelf = false;
        _loop.Step();
        _root.Object.ClearDataContextRecursive();
        Assert.Null(view.DataContext);
    }

    private static FrameworkElement Add(string name, QuarnObject? parent) =>
        new QuarnObject(name, parent: parent).AddComponent<FrameworkElement>();

    private sealed class Root : FrameworkRootElement;
}
