/*
 * Tints, fades and moves the sprite over time, for scenes such as leaving the floor or being
 * revived. The methods written with yield do nothing until they are stepped, and change the sprite
 * a little before each wait. Colours go through Blend into the single Tint of _gestures, so the
 * last one written wins and stays until ReleaseColorBlendOverwrite. Opacity is separate and goes
 * through SetAlpha. EffectRevive and EnemyCrystal also create a second SSCharacter, which they own
 * and dispose of when they end.
 */
using System.Collections;
using System.Numerics;
using Pelvane.Gloamvale.ResourceModel;

namespace InGame;

public sealed partial class SSCharacter
{
    private const float MorphStep = 0.017f;
    private const float MorphStrength = 0.66f;
    private const float LeastMorph = 0.26f;

    private const float DevilAppearing = 0.8f;
    private const float DevilStanding = 1.3f;
    private const float DevilBrightening = 2;

    private const float EscapePhase = 0.1667f;
    private const float ExitEffectZ = 0.01f;

    private const float ReviveDescent = 1.1f;

    private static readonly Color MorphColor = Tint(101, 18, 39);
    private static readonly Color DevilColor = Tint(170, 116, 223);
    private static readonly Color EscapeColor = Tint(128, 196, 255);

    /// <summary>
    /// Outlives a run of Morph: one that starts while this is above LeastMorph glows from its first
    /// step.
    /// </summary>
    private float _morphAlpha;
    /// <summary>
    /// Divides the step count, so a pulse takes π times as many steps: about 94 at 30, about 188 at
    /// 60. A running Morph reads it anew at each step.
    /// </summary>
    private float _morphSpeed = 30;

    /// <summary>Tints the sprite; the colour stays until it is released or another one comes.</summary>
    public IEnumerator Fade(float duration, Color color, float fromAlpha, float toAlpha) =>
        CAction.Lerp(duration, fromAlpha, toAlpha, alpha => Blend(color.WithAlpha(alpha)));

    public IEnumerator FadeEase(EaseType easeType, float duration, Color color, float fromAlpha, float toAlpha) =>
        CAction.Ease(easeType, duration, fromAlpha, toAlpha, alpha => Blend(color.WithAlpha(alpha)));

    public IEnumerator FadeWhite(float duration, float fromAlpha, float toAlpha) => Fade(duration, Color.White, fromAlpha, toAlpha);

    /// <summary>
    /// Fades the shadow along with the body and leaves the tint alone.
    /// </summary>
    public IEnumerator FadeAlpha(float duration, float fromAlpha, float toAlpha) =>
        CAction.Lerp(duration, fromAlpha, toAlpha, SetAlpha);

    public IEnumerator FadeAlpha(EaseType easeType, float duration, float fromAlpha, float toAlpha) =>
        CAction.Ease(easeType, duration, fromAlpha, toAlpha, SetAlpha);

    /// <summary>
    /// A fade that ended at alpha 0 has still left its ColorMix in place; this takes it away, and
    /// the next Blend makes a new one.
    /// </summary>
    public void ReleaseColorBlendOverwrite() => _gestures.Tint = null;

    /// <summary>Higher is slower.</summary>
    public void SetMorphSpeed(float speed) => _morphSpeed = speed;

    /// <summary>Pulses in a dark red until it is stopped. Once it glows, it never quite goes out.</summary>
    public IEnumerator Morph()
    {
        var isGlowing = false;
        for (var step = 0; ; step++)
        {
            // Looks at the strength of the step before. At speed 30, step 12 gives 0.257 and step
            // 13 gives 0.277, so the floor of 0.26 holds from step 14 on.
            isGlowing |= _morphAlpha > LeastMorph;
            // Abs folds the negative half of the sine upwards, so the strength swings between 0
            // and 0.66 without a dark pause.
            var strength = MathF.Abs(MathF.Sin(step / _morphSpeed)) * MorphStrength;
            _morphAlpha = MathF.Max(isGlowing ? LeastMorph : 0, strength);
            Blend(MorphColor.WithAlpha(_morphAlpha));
            yield return new WaitForSeconds(MorphStep);
        }
    }

    public IEnumerator DevilAppear()
    {
        // This colour has alpha 1, so the body fades in as a flat silhouette.
        Blend(DevilColor);
        yield return FadeAlpha(DevilAppearing, 0, 1);
        yield return new WaitForSeconds(DevilStanding);
        // Begins with full white, which replaces the silhouette's colour at once, and ends with
        // the sprite's own colours.
        yield return FadeWhite(DevilBrightening, 1, 0);
    }

    /// <summary>Leaves the floor in a flash of light.</summary>
    public IEnumerator EffectExit(IEffectHost sys)
    {
        _statusView.Clear();
        SetPositionZ(0);
        yield return sys.Parallel(EffectEscapeSub(), SSEffect.Exit(Position, ExitEffectZ));
    }

    public IEnumerator EffectEscapeSub()
    {
        for (var elapsed = 0f; elapsed <= EscapePhase; elapsed += Time.DeltaTime)
        {
            // Climbs to the green share of EscapeColor, 196 / 255 or about 0.77, because the next
            // loop starts at that alpha; without the factor the tint would jump between the two.
            Blend(EscapeColor.WithAlpha(elapsed / EscapePhase * EscapeColor.G));
            yield return null;
        }

        for (var elapsed = 0f; elapsed <= EscapePhase; elapsed += Time.DeltaTime)
        {
            var color = Color.Lerp(EscapeColor, Color.White, elapsed / EscapePhase);
            // On the way to white the green goes from 0.77 to 1 and takes the alpha with it;
            // halfway it is about 0.88.
            Blend(color.WithAlpha(color.G));
            yield return null;
        }

        // The body is almost solid white by now and would stay so; this hides it together with its
        // shadow.
        SetAlpha(0);
    }

    /// <summary>A pale copy sinks from above into the fallen hero, who then stands in a white flash.</summary>
    public IEnumerator EffectRevive(IEffectHost sys)
    {
        // The copy goes at the end of this block, and also when the iterator is disposed of
        // midway.
        using (var spirit = Create(CharacterType.Player, _imageId))
        {
            // Keeps the copy out of sight for the frame before its equipment and shadow are taken
            // off.
            spirit.SetAlpha(0);
            yield return null;

            spirit.RemoveWeapon();
            spirit.RemoveShield();
            spirit.RemoveHeadgear();
            spirit._shadow.ActiveSelf = false;
            spirit.StopAnimation();
            var ground = Position;
            sys.Play(SoundEffects.PlayerRevive);
            for (var elapsed = 0f; elapsed <= ReviveDescent; elapsed += Time.DeltaTime)
            {
                var way = elapsed / ReviveDescent;
                var height = UTween.Ease(EaseType.OutCubic, ground.Y + Config.ActualMapChipSize, ground.Y, way);
                // Position already contains the stand offset, so it is set directly;
                // UpdatePosition would add the offset again. Halfway through the time, OutCubic
                // has covered 0.875 of the way and the copy is an eighth of a cell up, at opacity
                // 0.55.
                spirit.Root.Transform.Position = ground with { Y = height };
                spirit.Root.Opacity = 0.2f + 0.7f * way;
                yield return null;
            }

            // The hero gets up in the same step in which the copy vanishes, so no frame shows
            // neither.
            PlayWalk(Dir.S);
        }

        yield return FadeWhite(0.3f, 0, 1);
        yield return new WaitForSeconds(0.08f);
        yield return FadeWhite(0.2f, 1, 0);
    }

    /// <summary>Shows a monster that appears within a crystal, rises a little and fades.</summary>
    public IEnumerator EnemyCrystal(int enemyImageId, Dir playerDir, Vector3 enemyCrystalPosition, bool isHideWeaponTrail)
    {
        const int appearing = 30;
        const int vanishing = 80;
        const int length = 10;

        // Without a weapon the trail needs no hiding. The restore state lets the next walk show it
        // again.
        if (isHideWeaponTrail && _isEquipWeapon)
        {
            Root.SetHidden(_trailPart, isHidden: true);
            _weaponRestoreState = SSPlayerEquipmentWeaponRestoreState.Visible;
        }

        var place = enemyCrystalPosition + new Vector3(0, Utils.Dot2Size(40) - Config.ActualMapChipSize * 0.25f, 0);
        using var enemy = Create(CharacterType.Enemy, enemyImageId);
        enemy.UpdatePosition(place);
        enemy._shadow.ActiveSelf = false;
        // Picks the clip that faces the given way; it is halted one frame later, before the
        // crystal plays.
        enemy.PlayWalk(playerDir);
        enemy.SetAlpha(0);
        yield return null;

        enemy.StopAnimation();
        var crystal = SSEffect.GetEnemyCrystalQuarnObject(enemyCrystalPosition);
        try
        {
            var root = crystal.GetComponentInChildren<KinemoraRoot>()!;
            root.Play(new KinemoraRequest(Count: 1));
            while (root.IsPlaying)
            {
                var frame = root.CurrentFrame;
                // Rises over frames 30 to 40 and falls over 80 to 90: frames 35 and 85 both give 5
                // / 10 = 0.5. Outside that span the clamp below makes it 0, in between 1.
                var shown = MathF.Min(frame - appearing, vanishing + length - frame) / length;
                enemy.SetAlpha(Math.Clamp(shown, 0, 1));
                // This divides whole numbers, so the monster climbs by full dots: 0 up to frame
                // 39, 1 at 40, 6 from 90 on.
                var risen = Math.Clamp(frame - appearing, 0, vanishing + length - appearing) / length;
                enemy.UpdatePosition(place + new Vector3(0, Utils.Dot2Size(risen), 0));
                yield return null;
            }
        }
        finally
        {
            // Also reached when the iterator is disposed of midway, so that the crystal doesn't
            // stay behind.
            crystal.Destroy();
        }
    }

    private static Color Tint(int red, int green, int blue) => new(red / 255f, green / 255f, blue / 255f, 1);

    /// <summary>
    /// Reuses the ColorMix that is there, so a new colour replaces the old one instead of adding to
    /// it.
    /// </summary>
    private void Blend(Color color) => (_gestures.Tint ??= new ColorMix()).Color = color;
}
