/*
 * Draws a dragon's beam in time with the frames of its pose. Charge shows the gathering at the
 * mouth, while Play waits for the start frame, has CreateParts build ball, bar and hit, and lets
 * Shape rescale them frame by frame. When the pose ends or reaches the end frame, Play returns the
 * dragon to its walk and destroys the parts. The pose has to be started by the caller, since this
 * code just reads its frame number.
 */
using System.Collections;
using System.Numerics;
using Pelvane.Gloamvale.ResourceModel;
using PvCommon.Audio;

namespace InGame;

/// <summary>How the beam looks: a ball at the mouth, a bar as long as the way, and a flash at its end.</summary>
internal sealed class DragonBeam(Enemy dragon, int length) : IDisposable
{
    private const float EffectPositionZ = 0.000001f;
    private const float BarStart = 14;

    private const int StartFrame = 50;
    private const int HideFrame = 94;
    private const int EndFrame = 100;

    // From north clockwise, in dots from the dragon's place.
    private static readonly (int X, int Y)[] Mouths =
        [(0, 27), (30, 23), (45, -6), (30, -23), (0, -27), (-30, -23), (-45, -6), (-30, 23)];

    /// <summary>
    /// Each part keeps the scale it was created with, so that Shape multiplies that and not the
    /// result of the frame before.
    /// </summary>
    private readonly List<(QuarnObject Object, Vector3 Scale)> _parts = [];

    /// <summary>
    /// Worked out at each reading from the dragon's present place. The cast needs Dir to count
    /// clockwise from north, as Mouths does.
    /// </summary>
    private Vector3 Mouth => dragon.ActualPosition + ToSize(Mouths[(int)dragon.Dir]);

    public IEnumerator Charge() => SSEffect.MaoubeamCharge(Mouth, EffectPositionZ);

    /// <summary>Follows the frames of the dragon's pose.</summary>
    public IEnumerator Play(MainSystem sys)
    {
        yield return dragon.WaitAnimation(StartFrame);
        CreateParts();
        sys.Stop(AudioCategories.SoundEffect);
        sys.Play(SoundEffects.EnemyBeamAttack2);
        while (dragon.IsAnimationRunning && dragon.AnimationFrameNoNow < EndFrame)
        {
            Shape(dragon.AnimationFrameNoNow);
            yield return null;
        }

        dragon.PlayWalk();
        dragon.UpdateLoc(dragon.Loc);
        Dispose();
    }

    public void Dispose() => _parts.ForEach(part => part.Object.Destroy());

    private static Vector3 ToSize((float X, float Y) dots) => new(Utils.Dot2Size(dots.X), Utils.Dot2Size(dots.Y), 0);

    private void CreateParts()
    {
        // How far before the wall the flash stands, in dots, and by how many cells the bar differs from the way between.
        var (flashInset, barExtra) = dragon.Dir switch
        {
            Dir.N => (18, 0.3f),
            Dir.S => (13, 0.4f),
            Dir.E or Dir.W => (28, -0.1f),
            _ => (2, 0.8f),
        };
        // Diagonal cells are longer by the root of two: a length of 4 gives 3 + 0.3 = 3.3 to the
        // north and 3 * 1.414 + 0.8 = 5.04 to the northeast.
        var barLength = (length - 1) * (dragon.Dir.IsDiagonal() ? 1.4142135f : 1) + barExtra;
        var delta = dragon.Dir.Delta();
        // Rows grow southward but Y grows northward, hence the minus.
        var forward = new Vector3(delta.Col, -delta.Row, 0);
        var mouth = Mouth;
        CreatePart("ball", mouth, 1);
        CreatePart("bar", mouth + forward * Utils.Dot2Size(BarStart), barLength);
        CreatePart("hit", mouth + forward * (Config.ActualMapChipSize * length - Utils.Dot2Size(flashInset)), 1);
    }

    private void CreatePart(string clip, Vector3 position, float scaleY)
    {
        var part = SSEffect.GetEffectQuarnObject("maoubeam_beam", position);
        part.Transform.Position = Utils.SubstituteZ(position, EffectPositionZ);
        part.Transform.LocalScale *= new Vector3(1, scaleY, 1);
        QuarnUtils.Turn(part, dragon.Dir);
        var root = part.GetComponentInChildren<KinemoraRoot>(true)!;
        root.Play(new KinemoraRequest(root.FindClip(clip)));
        _parts.Add((part, part.Transform.LocalScale));
    }

    /// <summary>The beam swells, holds, and dies away.</summary>
    private void Shape(int frame)
    {
        // Swells from 1 at frame 50 to 1.2 at 52, then sinks by 0.05 a frame back to 1 at 56 and
        // holds.
        var swelling = frame < 53 ? 1 + (frame - StartFrame) * 0.1f : 1.2f - 0.2f * Math.Clamp((frame - 52) * 0.25f, 0, 1);
        // Stays 1 up to frame 80, then falls to 0.1 at frame 91.
        var rest = 1 - 0.9f * Math.Clamp((frame - 80) / 11f, 0, 1);
        // Zip pairs by position, so the order must be that of the CreatePart calls. The bar gets
        // thinner but keeps its length.
        Vector3[] factors = [new(swelling * rest, swelling, 1), new(swelling * rest, 1, 1), new(rest, rest, 1)];
        foreach (var (part, factor) in _parts.Zip(factors))
        {
            part.Object.Transform.LocalScale = part.Scale * factor;
            part.Object.ActiveSelf = frame < HideFrame;
        }
    }
}
