/*
 * March splits the grid of samples into bands, and each band into tiles as wide as a vector. For
 * each tile MarchBand collects the solids that can show there, and MarchPacket sends one ray per
 * lane through them, row by row. Where a ray hits, the normal, material, shadow and crease are
 * worked out from the same distance function and ToonLight makes the colour. Samples that hit
 * nothing are left as they were created. All fields are only read while marching.
 */
using System.Numerics;

namespace Gloamvale.Content.Pictures.Rendering;

/// <summary>Follows one ray for each sample to the surface of the clay and asks the light what colour it is.</summary>
internal sealed class RayMarcher
{
    private const int TileHeight = 8;
    /// <summary>
    /// A ray that hasn't touched anything after this many steps counts as a miss.
    /// </summary>
    private const int LongestMarch = 56;
    private const float Touching = 0.0012f;

    private static readonly int Lanes = Vector<float>.Count;
    private static readonly Vector<float> LaneNumbers = new(Enumerable.Range(0, Lanes).Select(lane => (float)lane).ToArray());

    private readonly View _view;
    private readonly Clay _clay;
    private readonly Samples _samples;
    private readonly Vector2 _corner;
    private readonly Vector3 _forward;
    private readonly Vector3 _up;
    private readonly float _step;
    private readonly Vector3 _stretch;
    private readonly (Solid Solid, Vector3 Seen, float Reach)[] _solids;

    private RayMarcher(Clay clay, View view, Samples samples, Vector2 corner)
    {
        _view = view;
        _clay = clay;
        _samples = samples;
        _corner = corner;
        (_forward, _up) = (view.Forward, view.Up);
        // The distance between two samples in units: 1/600 for 200 pixels to the unit and 3
        // samples.
        _step = 1 / (view.PixelsPerUnit * view.Samples);
        _stretch = new Vector3(clay.Stretch.X, clay.Stretch.Y, clay.Stretch.X);
        var largest = MathF.Max(_stretch.X, _stretch.Y);
        // Melting swells a joint beyond the solids themselves, by up to a quarter of the melt, so
        // the reach includes it.
        _solids = [.. clay.Solids.Select(solid => (solid, view.Project(solid.Center * _stretch), (solid.Radius + solid.Melt) * largest))];
    }

    /// <summary>Marches through the box from corner (left, top; in units) on.</summary>
    public static Samples March(Clay clay, View view, Vector2 corner, int width, int height)
    {
        var samples = new Samples(width, height);
        var marcher = new RayMarcher(clay, view, samples, corner);
        // Rounded up: 20 rows make three bands, and MarchBand cuts the last one to four rows.
        var bands = (height + TileHeight - 1) / TileHeight;
        if (width * height < 1_000_000)
        {
            for (var band = 0; band < bands; band++)
            {
                marcher.MarchBand(band * TileHeight);
            }
        }
        else
        {
            // Bands write to separate rows, so they need no lock.
            Parallel.For(0, bands, band => marcher.MarchBand(band * TileHeight));
        }

        return samples;
    }

    private void MarchBand(int top)
    {
        // These lists are reused from tile to tile but belong to one band, since bands may run
        // side by side.
        var near = new List<Solid>();
        var lit = new List<Solid>();
        var bottom = Math.Min(top + TileHeight, _samples.Height);
        for (var left = 0; left < _samples.Width; left += Lanes)
        {
            var low = _corner + new Vector2(left, -bottom) * _step;
            var high = _corner + new Vector2(left + Lanes, -top) * _step;
            near.Clear();
            var (start, end) = (float.MaxValue, float.MinValue);
            foreach (var (solid, seen, reach) in _solids)
            {
                if (seen.X + reach < low.X || seen.X - reach > high.X || seen.Y + reach < low.Y || seen.Y - reach > high.Y)
                {
                    continue;
                }

                near.Add(solid);
                // Carving solids must be in the list to cut, but where only they are there is
                // nothing to hit, so they don't lengthen the ray's path.
                if (solid.Carves)
                {
                    continue;
                }

                start = MathF.Min(start, seen.Z - reach);
                end = MathF.Max(end, seen.Z + reach);
            }
            // No solid with a surface of its own lies in this tile.
            if (start >= end)
            {
                continue;
            }

            for (var row = top; row < bottom; row++)
            {
                MarchPacket(near, lit, left, row, start, end);
            }
        }
    }

    private void MarchPacket(List<Solid> near, List<Solid> lit, int left, int row, float start, float end)
    {
        // The half leads to the middle of each sample.
        var across = (LaneNumbers + new Vector<float>(left + 0.5f)) * _step + new Vector<float>(_corner.X);
        var up = _up * (_corner.Y - (row + 0.5f) * _step);
        var origin = new Points(across, new Vector<float>(up.Y), new Vector<float>(up.Z));

        var travelled = new Vector<float>(start);
        var far = new Vector<float>(end);
        var touching = new Vector<float>(Touching);
        var hit = Vector<int>.Zero;
        for (var i = 0; i < LongestMarch; i++)
        {
            var distance = Distance(near, origin.Along(_forward, travelled));
            // Lanes advance together but finish one by one. A finished lane takes steps of zero,
            // so it stays at the point it has reached while the others go on.
            hit |= Vector.LessThan(distance, touching);
            var done = hit | Vector.GreaterThan(travelled, far);
            if (Vector.EqualsAll(done, Vector<int>.AllBitsSet))
            {
                break;
            }

            // The distance is how far a ray can go without passing through a surface. Joins and
            // carving make it approximate, so the step is kept a little shorter.
            travelled += Vector.ConditionalSelect(done, Vector<float>.Zero, distance * 0.92f);
        }
        hit &= Vector.LessThanOrEqual(travelled, far);
        if (Vector.EqualsAll(hit, Vector<int>.Zero))
        {
            return;
        }

        var surface = origin.Along(_forward, travelled);
        var normal = Normal(near, surface);
        var (materials, groups) = Materials(near, surface);
        var light = Light(lit, surface, normal, hit);
        var crease = Crease(near, surface, normal);
        // The last packet may stand out over the right edge: with 8 lanes and a width of 162, the
        // one at 160 uses just two.
        for (var lane = 0; lane < Lanes && left + lane < _samples.Width; lane++)
        {
            if (hit[lane] == 0)
            {
                continue;
            }

            var index = row * _samples.Width + left + lane;
            _samples.Group[index] = (short)groups[lane];
            _samples.Depth[index] = travelled[lane];
            _samples.Color[index] = ToonLight.Shade(materials[lane], normal[lane], _forward, _view.Lamp, light[lane], crease[lane], surface[lane].Y);
        }
    }

    /// <summary>
    /// Solids melt into and carve only their own group; between groups the nearest counts. This
    /// needs the solids of a group in one run, which holds because Clay adds them in order and its
    /// group number only rises. A carving solid cuts what came before it in the group, so order
    /// matters there too. An empty list gives a very large distance.
    /// </summary>
    private Vector<float> Distance(List<Solid> solids, in Points world)
    {
        var point = ToScene(world);
        var nearest = new Vector<float>(1e6f);
        var body = nearest;
        var group = int.MinValue;
        foreach (var solid in solids)
        {
            if (solid.Group != group)
            {
                nearest = Vector.Min(nearest, body);
                body = new Vector<float>(1e6f);
                group = solid.Group;
            }
            body = Join(body, solid, solid.Distance(point));
        }
        // Measured in unstretched space, a distance could be too long for the stretched one. The
        // smaller factor keeps a ray from overshooting.
        return Vector.Min(nearest, body) * MathF.Min(_stretch.X, _stretch.Y);
    }

    private Points ToScene(in Points world) =>
        new(world.X * (1 / _stretch.X), world.Y * (1 / _stretch.Y), world.Z * (1 / _stretch.Z));

    private static Vector<float> Join(Vector<float> body, Solid solid, Vector<float> distance)
    {
        if (solid.Carves)
        {
            // Cutting is joining with the signs reversed. A point 0.1 deep in the body and 0.03
            // deep in the cutter gets 0.03 without melt: it is now outside.
            return -Smooth(-body, distance, solid.Melt);
        }

        return Smooth(body, distance, solid.Melt);
    }

    private static Vector<float> Smooth(Vector<float> a, Vector<float> b, float melt)
    {
        if (melt <= 0)
        {
            return Vector.Min(a, b);
        }

        // The surfaces blend only where their distances differ by less than melt. With a melt of
        // 0.1 and both at 0.02, the overlap is 0.1 and 0.025 is taken off, so the point at -0.005
        // lies inside the joint.
        var overlap = Vector.Max(new Vector<float>(melt) - Vector.Abs(a - b), Vector<float>.Zero);
        return Vector.Min(a, b) - overlap * overlap * (0.25f / melt);
    }

    private Points Normal(List<Solid> solids, in Points at)
    {
        // Four samples at the corners of a tetrahedron.
        const float Tap = 0.0015f;
        var a = Distance(solids, at.Along(new Vector3(1, -1, -1), new Vector<float>(Tap)));
        var b = Distance(solids, at.Along(new Vector3(-1, -1, 1), new Vector<float>(Tap)));
        var c = Distance(solids, at.Along(new Vector3(-1, 1, -1), new Vector<float>(Tap)));
        var d = Distance(solids, at.Along(new Vector3(1, 1, 1), new Vector<float>(Tap)));
        // Each sum adds the corners on the positive side of its axis and subtracts the others,
        // which gives the direction in which the distance grows.
        var x = a - b - c + d;
        var y = c + d - a - b;
        var z = b + d - a - c;
        var length = Vector.Max(Vector.SquareRoot(x * x + y * y + z * z), new Vector<float>(1e-9f));
        return new Points(x / length, y / length, z / length);
    }

    private (Material[] Materials, int[] Groups) Materials(List<Solid> solids, in Points world)
    {
        var point = ToScene(world);
        var materials = new Material[Lanes];
        var groups = new int[Lanes];
        // A group's surface has the material of its nearest solid; the group itself is the one that the ray touches.
        var nearest = new Vector<float>(1e6f);
        var winner = new Vector<int>(-1);
        var (body, part, partWinner, group) = (nearest, nearest, winner, int.MinValue);
        // One round more than there are solids, to close the last group as well.
        for (var i = 0; i <= solids.Count; i++)
        {
            if (i == solids.Count || solids[i].Group != group)
            {
                var closer = Vector.LessThan(body, nearest);
                nearest = Vector.ConditionalSelect(closer, body, nearest);
                winner = Vector.ConditionalSelect(closer, partWinner, winner);
                if (i == solids.Count)
                {
                    break;
                }

                (body, part, partWinner, group) = (new Vector<float>(1e6f), new Vector<float>(1e6f), new Vector<int>(-1), solids[i].Group);
            }
            var distance = solids[i].Distance(point);
            // Near its own surface a carving solid wins, so the cut shows the carver's material.
            // Its distance then counts as 0, and a later solid wins only where the point lies
            // inside it.
            var wins = solids[i].Carves
                ? Vector.LessThan(Vector.Abs(distance), new Vector<float>(0.004f))
                : Vector.LessThan(distance, part);
            body = Join(body, solids[i], distance);
            part = Vector.ConditionalSelect(wins, solids[i].Carves ? Vector<float>.Zero : distance, part);
            partWinner = Vector.ConditionalSelect(wins, new Vector<int>(i), partWinner);
        }
        for (var lane = 0; lane < Lanes; lane++)
        {
            // Lanes without a winner get the first solid, so that each has a valid entry; those
            // that missed are never read.
            var solid = solids[Math.Max(winner[lane], 0)];
            (materials[lane], groups[lane]) = (solid.Material, solid.Group);
        }
        foreach (var paint in _clay.Paints)
        {
            if (Array.IndexOf(groups, paint.Group) < 0)
            {
                continue;
            }

            // Paints are applied in order, so where two overlap the later one shows.
            var distance = paint.Distance(point);
            for (var lane = 0; lane < Lanes; lane++)
            {
                if (groups[lane] == paint.Group && distance[lane] < 0)
                {
                    materials[lane] = paint.Material;
                }
            }
        }
        return (materials, groups);
    }

    /// <summary>How much of the lamp each point sees, 0 to 1.</summary>
    private Vector<float> Light(List<Solid> between, in Points surface, in Points normal, Vector<int> hit)
    {
        var toLamp = _view.Lamp;
        // Only what stands between these few points and the lamp can throw a shadow on them.
        var (low, high) = (new Vector3(float.MaxValue), new Vector3(float.MinValue));
        for (var lane = 0; lane < Lanes; lane++)
        {
            // A ray that missed ended somewhere beyond the clay and would blow up the box.
            if (hit[lane] == 0)
            {
                continue;
            }

            low = Vector3.Min(low, surface[lane]);
            high = Vector3.Max(high, surface[lane]);
        }
        var middle = (low + high) / 2;
        var spread = (high - low).Length() / 2 + 0.02f;
        between.Clear();
        // Goes through all solids rather than those of the tile, since a shadow may come from
        // outside it. Kept are those that reach into a cylinder from the points towards the lamp,
        // whose direction must have length 1.
        foreach (var (solid, _, reach) in _solids)
        {
            var towards = solid.Center * _stretch - middle;
            var along = Vector3.Dot(towards, toLamp);
            if (along > -reach - spread && (towards - toLamp * along).Length() < reach + spread)
            {
                between.Add(solid);
            }
        }

        // Lifted off the surface and started a little ahead, so that it doesn't shade itself.
        var point = surface.Along(normal, 0.012f);
        var travelled = new Vector<float>(0.015f);
        var light = Vector<float>.One;
        for (var i = 0; i < 18; i++)
        {
            var distance = Distance(between, point.Along(toLamp, travelled));
            // A near miss dims the light, more softly the further away it happens. Passing a solid
            // at 0.02 after 0.56 units leaves 0.02 * 14 / 0.56 = 0.5.
            light = Vector.Min(light, distance * 14f / travelled);
            // The least step keeps rays that graze a surface from using up all rounds on the spot.
            travelled += Vector.Max(distance, new Vector<float>(0.014f));
            if (Vector.LessThanAll(light, new Vector<float>(0.01f)) || Vector.GreaterThanAll(travelled, new Vector<float>(1.2f)))
            {
                break;
            }
        }
        return Vector.Max(light, Vector<float>.Zero);
    }

    /// <summary>How open the surroundings of each point are: 1 on a free surface, less in a crease.</summary>
    private Vector<float> Crease(List<Solid> solids, in Points surface, in Points normal)
    {
        // Above a free, flat surface each distance equals its step, so both terms give 0.5. If
        // something is 0.045 away from the outer point, the sum falls to 0.5 + 0.25 = 0.75.
        var open = Distance(solids, surface.Along(normal, 0.03f)) * (0.5f / 0.03f)
            + Distance(solids, surface.Along(normal, 0.09f)) * (0.5f / 0.09f);
        return Vector.Min(Vector.Max(open, Vector<float>.Zero), Vector<float>.One);
    }
}
