/*
 * Checks plane geometry: clipping a segment to a parallelogram, direction sectors, polar
 * conversion and a movable range checker. Clipping is tested twice, with fixed segments against a
 * square and with random shapes where Contains must give the same answer as the clipped interval.
 */
using PvCommon.Mathematics;

namespace PvCommon.Tests.Base.Geometry;

public class PlaneTests
{
    /// <summary>
    /// The results are fractions of the segment. From x = -10 to 30 the box from 0 to 10 is entered
    /// after 10/40 = 0.25 and left after 20/40 = 0.5. Edges and corners count as inside, and a miss
    /// gives NaN twice.
    /// </summary>
    [Theory]
    [InlineData(-5, 5, 5, 5, 0.5f, 1)]
    [InlineData(5, 5, 15, 5, 0, 0.5f)]
    [InlineData(-5, 5, 15, 5, 0.25f, 0.75f)]
    [InlineData(1, 1, 1, 1, 0, 1)]
    [InlineData(-10, 10, 30, 10, 0.25f, 0.5f)]
    [InlineData(-5, 5, 5, 15, 0.5f, 0.5f)]
    [InlineData(-5, 20, 15, 20, float.NaN, float.NaN)]
    [InlineData(-5, 5, -1, 5, float.NaN, float.NaN)]
    public void ASegmentIsClippedToABox(float x1, float y1, float x2, float y2, float entry, float exit) =>
        Assert.Equal(new(entry, exit), new Parallelogram(10, 0, 0, 10).Solve(new(new(x1, y1), new(x2, y2))));

    [Fact]
    public void WhatIsLeftOfASegmentIsWhatASlantedShapeContains()
    {
        var random = new Random(1);
        Vector Any() => new(random.NextSingle() * 10, random.NextSingle() * 10);
        for (var i = 0; i < 5000; i++)
        {
            var (shape, line, k) = (new Parallelogram(Any(), Any(), Any()), new LineSegment(Any(), Any()), random.NextSingle());
            var (entry, exit) = shape.Solve(line);
            // If the segment misses the shape, comparisons with NaN are false, which matches a
            // point outside.
            Assert.Equal(shape.Contains(line.PointAt(k)), entry <= k && k <= exit);
        }
    }

    [Fact]
    public void SectorsAndPolarFormsFollowTheDirection()
    {
        for (var sector = 0; sector < 16; sector++)
        {
            // The middle of a sector is taken: sector 0 at -11.25 degrees, sector 1 at -33.75, and
            // so on round the circle.
            var v = 3 * Angle.FromDegree(-22.5f * (sector + 0.5f)).DirectionVector;
            Assert.Equal(sector, VectorDirection.Orthant16(v.X, v.Y));
            Assert.Equal(0, Vector.GetDistance(v, v.ToPoler().ToOrthogonal()), 1e-5);
            // The two angles have opposite signs.
            Assert.Equal(-v.Angle, Angle.FromVector(v).Radian, 1e-6);
        }

        Assert.Equal(7, VectorDirection.Orthant16(0, 0));
    }

    [Fact]
    public void ACheckerFollowsItsCentre()
    {
        var checker = new RangeChecker(new Mathematics.Range(2, 1, -2, -1));
        checker.Check(new(8, 0), out var exit, out var beyond);
        // The range ends at x = 2, so 6 of the 8 units remain beyond it.
        Assert.Equal((new Vector(2, 0), 6f), (exit, beyond.Radius));

        checker.Center = new(7, 0);
        // Around 7 the range reaches 9; the point lies inside and nothing remains.
        checker.Check(new(8, 0), out exit, out beyond);
        Assert.Equal((new Vector(8, 0), 0f), (exit, beyond.Radius));
    }
}
