/*
 * Builds the scene and then animates it from a list of motions. Build creates the backdrop, adds
 * pictures under it and puts closures into _motions; Update adds the frame's time to _seconds and
 * runs them all. A motion works out its state from the total time and not from the last frame, so
 * uneven frames cause no drift.
 */
using System.Numerics;
using PvCommon.UI.Controls;

namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>The village's picture, and the small things that move on it: clouds, lights, smoke and the balloon.</summary>
internal sealed class VillageView : CommonView
{
    private static readonly Color Lamplight = Color.FromRgb(0xFFD27A);
    private static readonly Color Gatelight = Color.FromRgb(0xB4F0FF);

    /// <summary>Each is given the seconds since the village appeared.</summary>
    private readonly List<Action<float>> _motions = [];
    private QuarnObject? _village;
    private float _seconds;

    public void Build(bool isDay)
    {
        // Add hangs each picture on _village, so this comes before the rest.
        _village = Backdrop.Create("home", isDay);
        AddClouds(isDay ? Color.White.WithAlpha(0.6f) : Color.FromRgb(0xF0B8D8).WithAlpha(0.4f));
        AddGlitter();
        AddSmoke();
        if (!isDay)
        {
            AddStars();
            AddLamplight();
            AddFireflies();
        }

        var balloon = Add("balloon", Landmarks.Balloon, 1);
        // Floats 8 to 17 units above its landmark, up and down once in 4.5 seconds.
        _motions.Add(time => balloon.Transform.Position = Walking.ToScene(Landmarks.Balloon) + new Vector3(0, 8 + 9 * Wave(time / 4.5f), 0));
    }

    protected override void Update()
    {
        _seconds += Time.DeltaTime;
        foreach (var motion in _motions)
        {
            motion(_seconds);
        }
    }

    protected override void OnDestroyInternal()
    {
        _village?.Destroy();
        base.OnDestroyInternal();
    }

    /// <summary>Swings softly from 0 to 1 and back, once in each turn.</summary>
    private static float Wave(float turns) => 0.5f - 0.5f * MathF.Cos(turns * MathF.Tau);

    private static float Draw(float least, float most) => float.Lerp(least, most, CosmeticRandom.Shared.NextSingle());

    private SpriteRenderer Add(string picture, Vector2 point, float scale)
    {
        var place = new Transform { LocalScale = new Vector3(scale, scale, 1), LocalPosition = Walking.ToScene(point) };
        return new QuarnObject(picture, place, _village).AddComponent(new SpriteRenderer { Sprite = AssetBundleAssetLoader.Load<Sprite>($"Images/Village/{picture}") });
    }

    /// <summary>A light that swells and fades between two opacities.</summary>
    private SpriteRenderer AddGlow(Vector2 point, float size, Color color, float least, float most, float seconds)
    {
        // The random phase keeps lights from pulsing in step. With seconds 2 and phase 0.25, a
        // light is brightest at 0.5 seconds, where Wave gets half a turn.
        var (glow, phase) = (Add("glow", point, size), Draw(0, 1));
        _motions.Add(time => glow.Color = color.WithAlpha(float.Lerp(least, most, Wave(time / seconds + phase))));
        return glow;
    }

    private void AddStars()
    {
        for (var i = 0; i < 14; i++)
        {
            AddGlow(new Vector2(Draw(-130, 350), Draw(340, 620)), Draw(10, 18), Color.White, 0, 1, Draw(2, 5));
        }
    }

    private void AddClouds(Color color)
    {
        const float CloudWay = 1120;
        foreach (var (height, scale, speed, start) in (ReadOnlySpan<(float, float, float, float)>)[(350, 0.9f, 7, 250), (415, 0.65f, 4, 780)])
        {
            var cloud = Add("cloud", default, scale);
            cloud.Color = color;
            // The way runs from -560 to 560 and wraps. The first cloud starts at 250 - 560 = -310
            // and, at 7 units a second, wraps after about 124 seconds.
            _motions.Add(time => cloud.Transform.Position = Walking.ToScene(new Vector2((start + speed * time) % CloudWay - CloudWay / 2, height)));
        }
    }

    private void AddLamplight()
    {
        foreach (var lantern in Landmarks.Lanterns)
        {
            AddGlow(lantern + new Vector2(0, Landmarks.LampHeight), 110, Lamplight, 0.15f, 0.5f, Draw(1.6f, 2.6f));
        }
    }

    private void AddGlitter()
    {
        var portal = Landmarks.Gate + new Vector2(0, 64);
        AddGlow(portal, 200, Gatelight, 0.1f, 0.65f, 3.2f);
        // For i from 0 to 6 the puffs start at -36, -19, -2, 15, -28, -11 and 6 sideways, so they
        // spread over the gate. Each climbs from -50 to 60 and drifts 24 to the left.
        AddRising(7, 2.8f, Gatelight, (age, i) => (portal + new Vector2(i * 17 % 60 - 36 - 24 * age, 110 * age - 50), 16));
        AddGlow(Landmarks.Pond + new Vector2(-18, 6), 22, Color.White, 0, 0.9f, 2.3f);
        AddGlow(Landmarks.Pond + new Vector2(10, 14), 16, Color.White, 0, 0.9f, 3.1f);
    }

    private void AddSmoke()
    {
        var chimney = Landmarks.House + new Vector2(25, 202);
        // The drift to the right grows with the square of the age and the sway with the age, so
        // all puffs leave the chimney at one point.
        AddRising(7, 6, Color.FromRgb(0xEADCF0).WithAlpha(0.6f), (age, i) => (chimney + new Vector2(46 * age * age + 8 * age * MathF.Sin(i + 6 * age), 95 * age), 34 + 60 * age));
    }

    /// <summary>Puffs that follow each other evenly. Each fades in and out while its age runs from 0 to 1.</summary>
    private void AddRising(int count, float lifeSeconds, Color color, Func<float, int, (Vector2 Point, float Size)> getShape)
    {
        // Each pass of foreach has its own i for the lambda to keep; the counter of a for loop
        // would be shared by all the lambdas.
        foreach (var i in Enumerable.Range(0, count))
        {
            var puff = Add("glow", default, 1);
            _motions.Add(time =>
            {
                // With a life of 2.8 seconds and 7 puffs, they follow each other 0.4 seconds
                // apart.
                var age = (time / lifeSeconds + (float)i / count) % 1;
                var (point, size) = getShape(age, i);
                (puff.Transform.Position, puff.Transform.LocalScale) = (Walking.ToScene(point), new Vector3(size, size, 1));
                // The root moves the peak to age 0.25, so a puff brightens fast and fades slowly.
                // It is invisible at both ends, which hides its jump back to the start.
                puff.Color = color.WithAlpha(color.A * Wave(MathF.Sqrt(age)));
            });
        }
    }

    private void AddFireflies()
    {
        for (var i = 0; i < 12; i++)
        {
            var (centre, pace) = (new Vector2(Draw(-280, 280), Draw(-380, 120)), new Vector2(Draw(0.2f, 0.5f), Draw(0.3f, 0.7f)));
            var firefly = AddGlow(centre, 24, Color.FromRgb(0xFFFCB0), 0, 1, Draw(2.5f, 4.5f));
            // Both sines start at 0, so the firefly begins at its centre, then strays up to 50
            // units sideways and 26 up or down, each at its own pace.
            _motions.Add(time => firefly.Transform.Position = Walking.ToScene(centre + new Vector2(50 * MathF.Sin(pace.X * time), 26 * MathF.Sin(pace.Y * time))));
        }
    }
}
