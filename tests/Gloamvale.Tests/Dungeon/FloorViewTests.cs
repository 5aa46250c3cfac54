using System.Numerics;
using InGame;
using Pelvane.Gloamvale;
using PvCommon;
using PvCommon.Randoms;
using Quarn;

namespace Gloamvale.Tests.Dungeon;

public sealed class FloorViewTests : IDisposable
{
    private static readonly Loc Stairs = new(10, 20);

    private readonly FrameLoop _loop;

    public FloorViewTests()
    {
        _loop = Boot.Start();
        SceneAssets.Load();
        Config.ViewSetting(1, Screen.ReferenceSize);
        SceneTemplates.Register();
        Global.KinemoraView = new QuarnObject("view").Transform;
        var scene = new QuarnObject("scene").Transform;
        LayerManager.CreateAllLayer(
            new(LayerManager.Map, scene, BundlePath.GetMapLayer()),
            new(LayerManager.Minimap, Canvas.Create("interface").Transform, BundlePath.GetMinimapLayer()),
            new(LayerManager.Spotlight, scene, BundlePath.GetSpotlightLayer()));
    }

    private static List<LightMask> Lights =>
        LayerManager.GetLayer(LayerManager.Spotlight).GetComponentsInChildren<LightMask>();

    public void Dispose() => LayerManager.RemoveAllLayer();

    [Fact]
    public void TheMinimapShowsStairsThatWereSeenAndAreThere()
    {
        var map = CreateMap();
        using var view = new MapView(map);
        Assert.False(IsShown("stairs"));

        map.MappingModel.VisitRoom(map.Rooms[0], isBlindness: false);
        Assert.True(IsShown("stairs"));
        map.SetStairsVisible(MapModel.StairsVisibleState.IsHidden);
        Assert.False(IsShown("stairs"));

        // Whoever comes back to a suspended floor still knows it.
        LayerManager.GetLayer(LayerManager.Minimap).Transform.Find("stairs")!.Object.Destroy();
        var resumed = CreateMap(map.MappingModel.ToInterruptionData());
        using var resumedView = new MapView(resumed);
        Assert.True(IsShown("stairs"));
        resumed.MappingModel.Clear();
        Assert.False(IsShown("stairs"));
    }

    [Theory]
    [InlineData(StatusType.None, 2)]
    [InlineData(StatusType.Eyewash, 3)]
    [InlineData(StatusType.Blindness | StatusType.Eyewash, 0)]
    public void TheMinimapShowsWhomThePlayerSeesAndThieves(StatusType playerStatus, int shown)
    {
        using var view = new MiniMapView(CreateMap());
        Enemy[] enemies = [new(Visible: true), new(HasStolenItem: true), new(Visible: true, IsGhost: true), new()];

        view.UpdateEnemyIcon([.. enemies, .. enemies], StatusType.None);
        view.UpdateEnemyIcon(enemies, playerStatus);
        var icons = LayerManager.GetLayer(LayerManager.Minimap).Transform.Children;
        Assert.Equal(shown, icons.Count(icon => icon.Object is { Name: "enemy", ActiveSelf: true }));
    }

    [Fact]
    public void AMonsterHidesTheMarkOfWhatItStandsOn()
    {
        using var view = new MiniMapView(CreateMap());
        view.UpdateEnemyIcon([new Enemy(Visible: true)], StatusType.None);
        view.UpdateItemIcon([new Enemy(Visible: true)]);
        var names = LayerManager.GetLayer(LayerManager.Minimap).Transform.Children.Select(icon => icon.Object.Name).ToList();
        Assert.InRange(names.IndexOf("item"), 0, names.IndexOf("enemy"));
    }

    [Fact]
    public void ARoomIsLitWithTheWallsAroundIt()
    {
        var map = CreateMap();
        using var view = new MapView(map);
        view.UpdateSpotlight(Stairs, isBlindness: false, isBright: false);
        var area = Assert.IsType<RectangleLightMask>(Assert.Single(Lights)).Area;
        Assert.Equal(new Vector4(0.475f, 1 - 16 / 30f, 0.2f, 7 / 30f), new Vector4(area.X, area.Y, area.Width, area.Height));
        view.UpdateSpotlight(new Loc(12, 27), isBlindness: false, isBright: false);
        _loop.Step(30);
        Assert.IsType<CircleLightMask>(Assert.Single(Lights));
        view.UpdateSpotlight(Stairs, isBlindness: false, isBright: true);
        Assert.Empty(Lights);
    }

    [Fact]
    public void TurningBackInADoorMakesTheDarknessNeitherJumpNorVanish()
    {
        using var view = new MapView(CreateMap());
        view.UpdateSpotlight(Stairs, isBlindness: false, isBright: false);
        var former = Darkness();
        for (var frame = 0; frame < 30; frame++)
        {
            view.UpdateSpotlight(frame is >= 4 and < 14 ? new Loc(12, 27) : Stairs, isBlindness: false, isBright: false);
            _loop.Step();
            var now = Darkness();
            Assert.All(now.Zip(former), pair => Assert.InRange(pair.First - pair.Second, -0.2f, 0.2f));
            Assert.Contains(now, alpha => alpha > 0.8f);
            former = now;
        }

        static float[] Darkness() => [Alpha<RectangleLightMask>(), Alpha<CircleLightMask>()];

        static float Alpha<T>()
            where T : LightMask => Lights.OfType<T>().FirstOrDefault()?.Color.A ?? 0;
    }

    [Fact]
    public void TheTorchesOfTheRuinsReachIntoTheWallAbove()
    {
        var map = CreateMap(chips: DungeonMapChipType.Remains);
        var plan = new MapChipPlan(map);
        var tops = plan.Locs.Where(loc => plan[loc] == MapChipNo.WallOverTorch).ToArray();

        Assert.NotEmpty(tops);
        Assert.All(tops, loc => Assert.Equal(MapChipNo.TorchWall, plan[loc.Forward(Dir.S)]));
        Assert.All(plan.Locs, loc => Assert.Equal(plan[loc], new MapChipPlan(map)[loc]));
    }

    [Fact]
    public void ShadowsAndHeapsLieAtTheirWallsAndLeaveStairsAndPassagesFree()
    {
        var cells = Utils.CreateArray2D(30, 40, MapCell.Wall);
        foreach (var (row, col) in from row in Enumerable.Range(10, 15) from col in Enumerable.Range(2, 36) select (row, col))
        {
            // A hall with a pool, from which a comb of passages leads south.
            cells[row, col] = row < 18 ? (col < 8 ? MapCell.Water : MapCell.Room) : col % 3 == 0 ? MapCell.Passage : MapCell.Wall;
        }

        var map = new MapModel(MapBuilder.BuildFixed(cells, Stairs, new XorshiftRandom(1u)), 0, FloorType.Normal);
        var pieces = MapDressing.Plan(map).ToList();

        Assert.Equal(pieces, MapDressing.Plan(map));
        Assert.DoesNotContain(pieces, piece => piece.Loc == Stairs || map.IsWallCell(piece.Loc) || piece.Chip >= MapChipNo.Count);
        Assert.Equal(
            Enumerable.Range(2, 36).Select(col => new Loc(10, col)).Where(loc => loc != Stairs),
            pieces.Where(piece => piece.Chip == MapChipNo.NorthShadow).Select(piece => piece.Loc));
        Assert.DoesNotContain(pieces, piece => piece.Chip >= MapChipNo.Scatter && map.IsWaterCell(piece.Loc));
        var heaps = pieces.Where(piece => piece.Chip >= MapChipNo.NorthHeap).ToList();
        Assert.NotEmpty(heaps);
        Assert.All(heaps, heap => Assert.True(heap.Loc.Row < 18 && map.IsWallCell(heap.Loc.Forward(
            heap.Chip >= MapChipNo.EastHeap ? Dir.E : heap.Chip >= MapChipNo.WestHeap ? Dir.W : Dir.N))));
    }

    private static bool IsShown(string icon) =>
        LayerManager.GetLayer(LayerManager.Minimap).Transform.Find(icon)!.Object.ActiveSelf;

    /// <summary>A room of 5 × 6 cells with a passage that leads out of it.</summary>
    private static MapModel CreateMap(int[]? seen = null, DungeonMapChipType chips = DungeonMapChipType.Normal)
    {
        var cells = Utils.CreateArray2D(30, 40, MapCell.Wall);
        for (var i = 0; i < 30; i++)
        {
            cells[10 + i / 6, 20 + i % 6] = MapCell.Room;
        }

        for (var col = 26; col < 30; col++)
        {
            cells[12, col] = MapCell.Passage;
        }

        var plan = MapBuilder.BuildFixed(cells, Stairs, new XorshiftRandom(1u));
        return new MapModel(plan, (int)chips, FloorType.Bottom, seen);
    }

    private sealed record Enemy(bool Visible = false, bool IsGhost = false, bool HasStolenItem = false) : IMapEnemy
    {
        public Loc Loc => Stairs;

        public bool IsQuad => false;
    }
}
