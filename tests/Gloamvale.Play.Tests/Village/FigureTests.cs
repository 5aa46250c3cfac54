using System.Numerics;
using Pelvane.Gloamvale.Pages.Home;
using Quarn;

namespace Gloamvale.Play.Tests.Village;

public sealed class FigureTests : IDisposable
{
    private readonly DataFolder _folder = new();

    public void Dispose() => _folder.Dispose();

    [Theory]
    [InlineData(14, 13, new[] { 13 })]
    [InlineData(0, 20, new[] { 10, 30 })]
    [InlineData(0, 0, new[] { 10, 20, 30 })]
    public void TheHeroTurnsBackOnlyAtADeadEnd(int current, int previous, int[] expected)
    {
        var random = new Random(1);
        var chosen = Enumerable.Range(0, 50).Select(_ => VillagePaths.ChooseNext(VillagePaths.Get(current), VillagePaths.Get(previous), random).Id);

        Assert.Equal(expected, chosen.Distinct().Order());
    }

    [Fact]
    public void TheCatReachesTheTerraceOnlyByTheStairs()
    {
        Assert.DoesNotContain(new NodePosition(-3, 1), CatGrid.GetNextPositions(new NodePosition(-2, 1)));
        Assert.Equal([new NodePosition(-3, 0)], CatGrid.GetNextPositions(new NodePosition(-3, 1, 1)));
        var top = CatGrid.GetNextPositions(new NodePosition(-2, 0)).Single(static cell => cell.X == -3);
        Assert.Equal(new Vector2(-200, -7), top.ToVector(CatGrid.StartPosition));
    }

    [Fact]
    public void TheHeroGetsToEveryLandmarkAndNeverLeavesThePaths()
    {
        using var host = new GameHost(_folder.Path);
        host.Settle();
        var hero = host.Loop.World.Find("Hero")!.RectTransform;
        var unvisited = VillagePaths.Nodes.ToList();
        var ways = VillagePaths.Nodes.SelectMany(static node => node.Connections.Select(id => (From: node.Position, To: VillagePaths.Get(id).Position))).ToArray();

        // A scene that fails is logged, which fails the test too.
        host.StepUntil(() =>
        {
            var point = hero.AnchoredPosition;
            Assert.Contains(ways, way => Vector2.Distance(way.From, point) + Vector2.Distance(point, way.To) < Vector2.Distance(way.From, way.To) + 1);
            unvisited.RemoveAll(node => Vector2.Distance(node.Position, point) < 1);
            return unvisited.Count == 0;
        });
    }

    [Fact]
    public void AClickStopsTheHeroForAMomentAndAsksWhoGoes()
    {
        using var host = new GameHost(_folder.Path);
        host.Settle();
        var hero = host.Loop.World.Find("Hero")!.RectTransform;

        // The cat may stand in front of the hero.
        host.Loop.World.Find("Cat")!.ActiveSelf = false;
        host.StepUntil(() => Vector2.Distance(hero.AnchoredPosition, VillagePaths.Home.Position) > 10);
        host.Player.Click(hero.WorldBounds.Center);
        host.Loop.Step(2);
        var stop = hero.AnchoredPosition;

        host.AwaitWindow<CharacterSelectionDialogModel>();
        Assert.Equal(stop, hero.AnchoredPosition);
        host.StepUntil(() => hero.AnchoredPosition != stop);
        Assert.InRange(Vector2.Distance(stop, hero.AnchoredPosition), 0, 2);
    }

    [Fact]
    public void AClickedCatBoltsAndThenRests()
    {
        using var host = new GameHost(_folder.Path);
        host.Settle();
        var cat = host.Loop.World.Find("Cat")!.RectTransform;

        host.Player.Click(cat.WorldBounds.Center);
        host.Loop.Step(3);

        Assert.InRange(MeasureWay(seconds: 1), 300, 450);
        host.Loop.Step(2 * Time.StepsPerSecond);
        Assert.Equal(0, MeasureWay(seconds: 3));

        float MeasureWay(int seconds) => Enumerable.Range(0, seconds * Time.StepsPerSecond).Sum(_ =>
        {
            var before = cat.AnchoredPosition;
            host.Loop.Step();
            return Vector2.Distance(before, cat.AnchoredPosition);
        });
    }
}
