using InGame;
using Pelvane.Gloamvale;
using PvCommon.Randoms;

namespace Gloamvale.Tests.Dungeon;

public sealed class GridTests
{
    [Fact]
    public void CellsSurviveTheirPackedForm()
    {
        Assert.Equal(1018, new Loc(3, 250).ToInterruptionData());
        Assert.Equal(new Loc(3, 250), Loc.From(1018 | (5 << 16)));
    }

    [Theory]
    [InlineData(5, 5, Dir.N)]
    [InlineData(9, 6, Dir.SE)]
    [InlineData(5, 0, Dir.W)]
    [InlineData(3, 10, Dir.NE)]
    public void DirectionsFollowTheSigns(int row, int col, Dir dir) =>
        Assert.Equal(dir, new Loc(5, 5).Toward(new Loc(row, col)));

    [Fact]
    public void TurnsGoAround()
    {
        Assert.All(Dirs.All, dir => Assert.Equal(dir, dir.Clockwise(11).Anticlockwise(11)));
        Assert.All(Dirs.All, dir => Assert.Equal(Loc.Zero, dir.Delta() + dir.Opposite().Delta()));
        Assert.Equal(Dir.SW, Dir.N.Anticlockwise(3));
        Assert.Equal([new Loc(4, 6), new Loc(5, 6)], new Loc(4, 4).FrontQuad(Dir.E));
    }

    [Theory]
    [InlineData(new[] { 30, 20 }, 0.5)]
    [InlineData(new[] { 70, 60 }, 1)]
    public void WhatWeightsLeaveOfAHundredIsTheChanceOfNothing(int[] weights, double share)
    {
        var random = new XorshiftRandom(7u);
        var chosen = Enumerable.Range(0, 20000).Count(_ => Utils.ChooseWithPercent(weights, random, out var _));
        Assert.Equal(share, chosen / 20000.0, 0.02);
    }

    [Fact]
    public void CertainAndImpossibleChancesTakeNoDraw()
    {
        var random = new XorshiftRandom(7u);
        Assert.False(Utils.IsFire(0, random));
        Assert.True(Utils.IsFire(100, random));
        Assert.True(Utils.IsFirePermyriad(10000, random));
        Assert.Null(Utils.ChooseWithCandidates([9], random));
        Assert.Equal(7, Utils.RandomRange(7, 3, random));

        var sameAfterOneDraw = new XorshiftRandom(7u);
        sameAfterOneDraw.NextUInt();
        Assert.Equal(sameAfterOneDraw.NextUInt(), random.NextUInt());
    }

    [Fact]
    public void EveryShoreHasItsTile()
    {
        var resolver = new VariationMapChipResolver(DungeonMapChipType.Remains, new XorshiftRandom(1u));
        for (var around = 0; around < 1 << 8; around++)
        {
            var neighbors = new int[9];
            for (int i = 0, bit = 0; i < 9; i++)
            {
                neighbors[i] = i == 4 ? 1 : (around >> bit++) & 1;
            }

            var chip = MapChipUtils.GetWaterMapChipNo(neighbors);
            Assert.NotEqual(9, chip);
            Assert.Equal(neighbors.All(cell => cell == 1), chip == 88);
            Assert.Equal(neighbors[1] + neighbors[3] + neighbors[5] + neighbors[7] == 0, chip == 3);
        }

        Assert.Contains(MapChipUtils.GetWallMapChipNo([1, 1, 1, 1, 1, 1, 0, 0, 0], resolver), new[] { 25, 84 });
        Assert.Contains(MapChipUtils.GetWallMapChipNo([1, 1, 1, 1, 1, 1, 1, 1, 1], resolver), new[] { 12, 13 });
        Assert.Equal(new MapChipUtils.MiniMapId(3, 90), MapChipUtils.GetMiniMapFloorChipNo([1, 1, 0, 1, 0, 0, 0, 0, 0], MapCell.Room));
        Assert.Null(MapChipUtils.GetMiniMapFloorChipNo([1, 1, 1, 1, 0, 1, 1, 1, 1], MapCell.Room));
    }

    [Theory]
    [InlineData(EaseType.OutCubic, 0.5f, 0.875f)]
    [InlineData(EaseType.InOutQuad, 0.75f, 0.875f)]
    [InlineData(EaseType.OutBounce, 1f, 1f)]
    [InlineData(EaseType.InElastic, 0f, 0f)]
    [InlineData(EaseType.OutElastic, 1.5f, 1f)]
    public void CurvesPassTheirKnownPoints(EaseType type, float time, float value) =>
        Assert.Equal(value, UTween.Ease(type, 0, 1, time), 5);
}
