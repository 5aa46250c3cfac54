/*
 * Renders a figure's poses into one sheet and builds the animation template that plays them. Draw
 * first calls DrawPictures, which paints each distinct pose and facing and records its cell
 * number, then packs the sheet, lists cells and parts, and lets WriteClip key one clip for each
 * motion and facing. WriteClip needs those numbers, so the order matters. Gear is not painted into
 * the pictures: WriteGear projects its matrices to the screen and moves separate parts instead.
 * Part constants, the part list and the cell order must agree.
 */
using System.Numerics;
using Gloamvale.Content.Building;
using Gloamvale.Content.Pictures.Figures;
using Gloamvale.Content.Pictures.Rendering;
using Quarn;

namespace Gloamvale.Content.Pictures.Sheets;

/// <summary>Draws a figure in every pose and direction of its motions, and writes down how to play them.</summary>
internal sealed class FigureSheet
{
    /// <summary>One floor cell is this many units of a sprite animation.</summary>
    public const float UnitsPerCell = 40;

    /// <summary>A figure's feet stand this many units below its sprite's origin, which is the middle of its body.</summary>
    public const float Feet = -12;

    /// <summary>
    /// Project does not depend on the pixel scale, so this shared view also serves for placing
    /// parts, while _view is used for painting.
    /// </summary>
    public static readonly View View = new(120, 28);

    /// <summary>
    /// These are indexes into the part list that Draw builds, so both must change together. The
    /// gear numbers also serve as drawing orders in front of the body.
    /// </summary>
    private const int Position = 0;
    private const int Body = 1;
    private const int Shape = 2;

    // A figure has either gear or a fuse.
    private const int Fuse = 3;
    private const int Shield = 3;
    private const int Headgear = 4;
    private const int Weapon = 5;
    private const int Arrow = 6;
    private const int Trail = 7;

    private readonly Figure _figure;
    private readonly View _view;
    /// <summary>
    /// Keyed by the pose without its hop, so lookups must go through Still as well.
    /// </summary>
    private readonly Dictionary<(Pose Pose, float Facing), int> _numbers = [];
    private readonly List<Picture> _pictures = [];

    private FigureSheet(Figure figure)
    {
        _figure = figure;
        // Scales the outline with the picture: at 60 pixels per cell instead of 120, a 2 pixel
        // outline becomes 1.
        _view = View with { PixelsPerUnit = figure.PixelsPerCell, Outline = View.Outline * figure.PixelsPerCell / View.PixelsPerUnit };
    }

    public static IEnumerable<Product> Products(Figure figure, string tools) => PictureProducts.Animated(
        figure.Asset, $"kinemora/{figure.Name}/{figure.Name}", Fingerprint.Of(tools, File.ReadAllText(figure.Source)), new FigureSheet(figure).Draw);

    private (byte[] Sheet, KinemoraTemplate Template) Draw(string textureName)
    {
        DrawPictures();
        // The neutral pose decides which parts exist, so a figure must return gear, or a fuse,
        // either for all its poses or for none.
        var hasGear = _figure.Gear(new Pose()) is not null;
        // Taken before the trail is added, so this is the trail's own cell number.
        var trail = _pictures.Count;
        if (hasGear)
        {
            _pictures.Add(SwordTrail.Draw(_view.PixelsPerUnit));
        }

        var sheet = Sheet.Pack(_pictures);
        // Cells keep the order of the pictures, so a picture's index is its cell number. The
        // negated Left and Top give the origin inside the cell.
        List<KinemoraCell> cells = [.. _pictures.Select((picture, i) =>
            new KinemoraCell(0, sheet.Places[i].X, sheet.Places[i].Y, picture.Width, picture.Height, -picture.Left, -picture.Top))];
        List<KinemoraPart> parts = [new("position"), new("body", Position), new("shape", Body)];
        string?[] slots = [textureName];
        var gear = cells.Count;
        if (hasGear)
        {
            parts.AddRange([new("shield", Shape), new("headgear", Shape), new("weapon", Shape), new("arrow", Shape), new("effect", Shape)]);
            // GearNumbers counts on this order, starting at the cell number held in gear.
            cells.AddRange([GearCells.Arrow, GearCells.Weapon, .. GearCells.Headgear, .. GearCells.Shield]);
            slots = [textureName, null, null, null, null, null];
        }
        if (_figure.Fuse(new Pose()) is not null)
        {
            parts.Add(new KinemoraPart("doukasen", Position, Sparks.AssetOf(_figure.Name)));
        }

        // The query runs only when it is spread into the template below; by then _numbers is
        // filled.
        var clips = from motion in _figure.Motions
                    from facing in Facings(motion)
                    select WriteClip(motion, facing, hasGear ? new GearNumbers(trail, gear) : null);
        return (sheet.ToPng(), new KinemoraTemplate(_view.PixelsPerUnit / UnitsPerCell, slots, [.. cells], [.. parts], [.. clips]));
    }

    private static IEnumerable<float> Facings(Motion motion) => motion.HasDirections ? Enumerable.Range(0, 8).Select(i => (float)i) : [motion.Facing];

    private void DrawPictures()
    {
        // Frames that differ only in height fall together here and share one picture.
        var wanted = (from motion in _figure.Motions
                      from facing in Facings(motion)
                      from frame in motion.Pictures
                      select (Pose: Still(motion.Pose(frame)), facing)).Distinct().ToList();
        var pictures = new Picture[wanted.Count];
        // Each turn writes only its own slot, so no lock is needed and the order stays fixed. The
        // figure's Shape must bear being called from several threads at once.
        Parallel.For(0, wanted.Count, i =>
        {
            var (pose, facing) = wanted[i];
            var clay = new Clay { Stretch = pose.Stretch };
            clay.In(Figure.Place(pose, facing), () => _figure.Shape(clay, pose));
            pictures[i] = Painter.Paint(clay, _view);
        });
        _pictures.AddRange(pictures);
        for (var i = 0; i < wanted.Count; i++)
        {
            // The index is the cell number only because _pictures was empty before this method
            // ran.
            _numbers[wanted[i]] = i;
        }
    }

    // Height is a key, not part of the picture.
    private static Pose Still(Pose pose) => pose with { Hop = 0 };

    private KinemoraClip WriteClip(Motion motion, float facing, GearNumbers? gear)
    {
        var tracks = new TrackList();
        tracks.Set(Position, KinemoraChannel.Y, 0, Feet);
        for (var frame = 0; frame <= motion.Frames; frame += 2)
        {
            // The hop is keyed on the shape part, so gear, whose parent is the shape, rises with
            // it.
            tracks.Set(Shape, KinemoraChannel.Y, frame, motion.Pose(frame).Hop * UnitsPerCell, jumps: false);
        }

        foreach (var frame in motion.Pictures)
        {
            var pose = motion.Pose(frame);
            tracks.Set(Shape, KinemoraChannel.Cell, frame, _numbers[(Still(pose), facing)]);
            if (gear is not null)
            {
                WriteGear(tracks, motion, frame, facing, gear);
            }

            if (_figure.Fuse(pose) is { } fuse)
            {
                // Place does not contain the stretch, so it is applied afterwards, with X used for
                // depth too, as in WriteGear.
                var seen = View.Project(Vector3.Transform(fuse, Figure.Place(pose, facing)) * new Vector3(pose.Stretch.X, pose.Stretch.Y, pose.Stretch.X));
                tracks.Set(Fuse, KinemoraChannel.X, frame, seen.X * UnitsPerCell);
                // The fuse hangs from the position part, not the shape, so the hop must be added
                // here.
                tracks.Set(Fuse, KinemoraChannel.Y, frame, (seen.Y + pose.Hop) * UnitsPerCell);
                tracks.Set(Fuse, KinemoraChannel.Play, 0, 0);
            }
        }
        return new KinemoraClip(motion.HasDirections ? $"{motion.Clip}_{facing}" : motion.Clip, motion.Frames, 60, tracks.ToTracks());
    }

    private void WriteGear(TrackList tracks, Motion motion, int frame, float facing, GearNumbers numbers)
    {
        var pose = motion.Pose(frame);
        var gear = _figure.Gear(pose)!;
        var place = Figure.Place(pose, facing) * Matrix4x4.CreateScale(pose.Stretch.X, pose.Stretch.Y, pose.Stretch.X);
        // Distance of a point at body height, against which gear is compared; a smaller Z is
        // nearer to the viewer.
        var middle = View.Project(Vector3.Transform(new Vector3(0, 0.4f, 0), place)).Z;

        var weapon = gear.Weapon * place;
        var grip = Put(tracks, Weapon, frame, weapon);
        // The projected blade: X and Y give its direction and length on screen, Z how far it leans
        // away from the viewer.
        var blade = View.Project(Vector3.Transform(new Vector3(0, 1, 0), weapon)) - grip;
        // Zero is upright and positive turns left: a blade pointing right on screen gives -90
        // degrees.
        tracks.Set(Weapon, KinemoraChannel.Rotation, frame, Degrees(MathF.Atan2(-blade.X, blade.Y)));
        // Foreshortens the blade, but never below 0.45, so one pointing at the viewer does not
        // vanish. An upright unit blade gets about 0.88 at this pitch.
        tracks.Set(Weapon, KinemoraChannel.ScaleY, frame, MathF.Max(0.45f, MathF.Sqrt(blade.X * blade.X + blade.Y * blade.Y)));
        tracks.Set(Weapon, KinemoraChannel.Cell, frame, pose.Prop == Prop.None ? numbers.Weapon : -1);
        // Compares a point 30 percent along the blade, not just the grip. Negative orders put gear
        // behind the body.
        tracks.Set(Weapon, KinemoraChannel.Order, frame, grip.Z + blade.Z * 0.3f < middle ? Weapon : -1);

        var shield = gear.Shield * place;
        var strap = Put(tracks, Shield, frame, shield);
        tracks.Set(Shield, KinemoraChannel.Cell, frame, pose.Prop == Prop.None ? numbers.Shield + Turned(shield, out _) : -1);
        tracks.Set(Shield, KinemoraChannel.Order, frame, strap.Z < middle ? Shield : -2);

        var hat = gear.Headgear * place;
        Put(tracks, Headgear, frame, hat);
        tracks.Set(Headgear, KinemoraChannel.Cell, frame, numbers.Headgear + Turned(hat, out var tilt));
        tracks.Set(Headgear, KinemoraChannel.Rotation, frame, tilt);

        if (motion.Clip == "shoot" && frame < 10)
        {
            // The arrow lies on the bow and points where the figure looks.
            var (sin, cos) = MathF.SinCos(-facing * MathF.PI / 4);
            var bow = Put(tracks, Arrow, frame, Matrix4x4.CreateTranslation(0.1f, 0.46f, 0.22f) * place);
            // Multiplying by the sine of the pitch flattens the floor direction as the camera
            // does. Facing 0 points down the screen (180 degrees), facing 1 gives about 115 rather
            // than 135.
            tracks.Set(Arrow, KinemoraChannel.Rotation, frame, Degrees(MathF.Atan2(-sin, -cos * MathF.Sin(View.Pitch * MathF.PI / 180))));
            tracks.Set(Arrow, KinemoraChannel.Order, frame, bow.Z < middle ? Arrow : -3);
        }
        // Runs only at the motion's picture frames, so the arrow goes at the first of them from
        // frame 10 on.
        tracks.Set(Arrow, KinemoraChannel.Cell, frame, motion.Clip == "shoot" && frame < 10 ? numbers.Arrow : -1);
        if (motion.Clip == "attack")
        {
            WriteTrail(tracks, frame, facing, numbers);
        }
    }

    // The blade's trail sweeps round in front of the figure while the blow lands.
    private static void WriteTrail(TrackList tracks, int frame, float facing, GearNumbers numbers)
    {
        var (sin, cos) = MathF.SinCos(-facing * MathF.PI / 4);
        tracks.Set(Trail, KinemoraChannel.Cell, frame, frame is >= 4 and < 14 ? numbers.Trail : -1);
        tracks.Set(Trail, KinemoraChannel.Opacity, 6, 1, jumps: false);
        tracks.Set(Trail, KinemoraChannel.Opacity, 13, 0, jumps: false);
        // Shifts the trail towards where the figure looks: facing 0 gives (0, 3), facing 4 gives
        // (0, 27).
        tracks.Set(Trail, KinemoraChannel.X, 0, sin * 16);
        tracks.Set(Trail, KinemoraChannel.Y, 0, 15 - cos * 12);
        // Sweeps 75 degrees between frames 4 and 10; for facing 0 from 230 to 155.
        tracks.Set(Trail, KinemoraChannel.Rotation, 4, 180 - facing * 45 + 50, jumps: false);
        tracks.Set(Trail, KinemoraChannel.Rotation, 10, 180 - facing * 45 - 25, jumps: false);
        // Facings 3 to 5 look away from the viewer, so there the trail lies behind the figure.
        tracks.Set(Trail, KinemoraChannel.Order, 0, facing is > 2 and < 6 ? -4 : Trail);
    }

    private static Vector3 Put(TrackList tracks, int part, int frame, Matrix4x4 space)
    {
        // Leaves out the hop, which the parent part already carries. The returned Z lets callers
        // decide what lies in front.
        var seen = View.Project(space.Translation);
        tracks.Set(part, KinemoraChannel.X, frame, seen.X * UnitsPerCell);
        tracks.Set(part, KinemoraChannel.Y, frame, seen.Y * UnitsPerCell);
        return seen;
    }

    /// <summary>Which of the eight views shows a thing that is turned like this, and how far that view must be tilted.</summary>
    private static int Turned(Matrix4x4 space, out float tilt)
    {
        var up = View.Project(Vector3.TransformNormal(Vector3.UnitY, space));
        var front = View.Project(Vector3.TransformNormal(Vector3.UnitZ, space));
        var roll = MathF.Atan2(-up.X, up.Y);
        tilt = Degrees(roll);
        var (sin, cos) = MathF.SinCos(roll);
        // Takes the roll out of the front direction, then measures its turn from the viewer in
        // steps of 45 degrees. Facing the viewer gives 0; pointing right gives -2, which wraps to
        // 6.
        var eighths = -MathF.Atan2(front.X * cos + front.Y * sin, -front.Z) / (MathF.PI / 4);
        return ((int)MathF.Round(eighths) + 8) % 8;
    }

    private static float Degrees(float radians) => radians * 180 / MathF.PI;

    /// <summary>
    /// Arrow is the first gear cell. If it is 40, the weapon is 41, the eight headgear views are 42
    /// to 49 and the shield views start at 50.
    /// </summary>
    private sealed record GearNumbers(int Trail, int Arrow)
    {
        public int Weapon => Arrow + 1;
        public int Headgear => Arrow + 2;
        public int Shield => Arrow + 10;
    }
}
