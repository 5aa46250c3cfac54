using System.Numerics;

namespace InGame;

/// <content>What blows look like, given and taken. Nobody waits for any of it.</content>
public sealed partial class SSCharacter
{
    /// <summary>How far from the middle of a body its spark flies, in cells.</summary>
    private const float SparkReach = 0.12f;

    /// <summary>In cells. An attacker that has moved further has been warped.</summary>
    private const float LongestLunge = 1.6f;

    private static readonly Color WoundColor = Color.FromRgb(0xFF4038).WithAlpha(0.75f);

    private readonly GesturePlayer _gestures;

    private float SizeInCells => _setting.IsQuad ? 2 : 1;

    private Vector2 PlaceInCells => new Vector2(Position.X, Position.Y) / Config.ActualMapChipSize;

    /// <summary>Winds up and strikes in time with the attack that plays, however the rules move the sprite meanwhile.</summary>
    public void ShowLunge(Dir dir, int hitFrame)
    {
        var (home, ahead) = (PlaceInCells, ToVector(dir));
        _gestures.Play(_ =>
        {
            var moved = PlaceInCells - home;
            var posture = Gestures.Lunge(FrameNoNow, ahead, hitFrame);
            return IsAttacking && moved.Length() < LongestLunge ? posture with { Shift = posture.Shift - moved } : null;
        });
    }

    /// <param name="from">Where the blow comes from; none for poison, traps and the like, which strike no spark.</param>
    /// <param name="isCritical">Whether the spark is a large one.</param>
    public void ShowHit(Dir? from, bool isCritical)
    {
        var towards = from is { } dir ? ToVector(dir) : Vector2.Zero;
        _gestures.Play(frame => Gestures.Recoil(frame, -towards, IsPlayer ? WoundColor : Color.White));
        if (from is not null)
        {
            ShowEffect(IsPlayer ? "blow_taken" : isCritical ? "blow_critical" : "blow", towards * SparkReach * SizeInCells);
        }
    }

    /// <summary>Steps aside, out of the line of a blow.</summary>
    public void ShowDodge(Dir from)
    {
        var ahead = ToVector(from);
        var aside = ahead.Y == 0 ? Vector2.Normalize(new Vector2(-ahead.X, 1)) : new Vector2(ahead.X > 0 ? -1 : 1, 0);
        _gestures.Play(frame => Gestures.Dodge(frame, aside));
    }

    /// <summary>The first half of a monster's end; <see cref="ShowBurst"/> follows.</summary>
    public void ShowSwelling() => _gestures.Play(Gestures.Swell);

    /// <summary>Leaves nothing of the body until <see cref="EndGesture"/>.</summary>
    public void ShowBurst()
    {
        _gestures.Play(Gestures.Collapse);
        ShowEffect("defeat", Vector2.Zero, SizeInCells);
    }

    public void ShowLevelUp()
    {
        _gestures.Play(Gestures.Shine);
        ShowEffect("levelup", Vector2.Zero);
    }

    public void EndGesture() => _gestures.Stop();

    private static Vector2 ToVector(Dir dir)
    {
        var step = dir.Delta();
        return new Vector2(step.Col, -step.Row);
    }

    private void ShowEffect(string effectName, Vector2 cells, float scale = 1)
    {
        if (Visible && Root.Exists())
        {
            PassingEffect.Show(effectName, Position + new Vector3(cells * Config.ActualMapChipSize, 0), scale);
        }
    }
}
