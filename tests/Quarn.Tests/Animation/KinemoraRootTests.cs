/*
 * Checks how a sprite built from a KinemoraTemplate plays its clips, passes requests on to nested
 * sprites and draws its parts. Create builds the shared Sprite, or a variant made with a "with"
 * expression, and the frame loop then moves time on by whole frames. Tests compare the current
 * frame, the transforms or the contents of a DrawList. Before any Play, the sprite already stands
 * in the first frame of its first clip, and several tests rely on that.
 */
using System.Numerics;

namespace Quarn.Tests.Animation;

public sealed class KinemoraRootTests
{
    /// <summary>
    /// xUnit makes a new instance of the class for each test, so no test inherits frames from
    /// another.
    /// </summary>
    private readonly FrameLoop _loop = new();

    // A body that rises by one a frame, an arm in front of or behind it, and a clip with labels.
    private static readonly KinemoraTemplate Sprite = new(
        2,
        ["body", null],
        [new(0, 0, 0, 8, 8, 4, 8), new(1, 8, 0, 4, 8, 0, 0)],
        [new("position"), new("body", 0), new("arm", 1)],
        [
            new("walk", 10, 60, [
                new(1, KinemoraChannel.Y, [0, 9], [0, 9]),
                new(1, KinemoraChannel.Cell, [0], [0]),
                new(2, KinemoraChannel.Cell, [0], [1]),
                new(2, KinemoraChannel.Order, [0, 5], [9, -1])]),
            new("burn", 30, 60, [], new() { ["phase_1"] = 4, ["phase_2"] = 20 }),
        ]);

    /// <summary>
    /// Textures are made up from the name asked for, which lets a test tell by name what was drawn.
    /// A template with a nested sprite must bring its own instantiate, or the build throws.
    /// </summary>
    private KinemoraRoot Create(KinemoraTemplate? template = null, Func<string, QuarnObject>? instantiate = null) =>
        (template ?? Sprite).Build("sprite", name => new Texture(name, 16, 8), instantiate ?? (_ => throw new NotSupportedException())).GetComponent<KinemoraRoot>()!;

    private void Step(int frames)
    {
        _loop.Step(frames);
    }

    [Fact]
    public void ASinglePlayEndsOnItsLastPoseAndTheBodyMovesMeanwhile()
    {
        var root = Create();
        var body = root.Transform.Find("position/body")!;
        Assert.True(root.Play(new KinemoraRequest(0, 1)));
        // The clip has frames 0 to 9. Seven steps lead to frame 7 and height 7; three more would
        // lead to 10, past the end, so the sprite stops and keeps the pose of frame 9.
        Step(7);
        Assert.Equal((true, 7, 7f), (root.IsPlaying, root.CurrentFrame, body.Position.Y));
        Step(3);
        Assert.Equal((false, 9, 9f), (root.IsPlaying, root.CurrentFrame, body.Position.Y));
    }

    /// <summary>
    /// The clip is 10 frames long. A count of 0 repeats without end: 12 steps at rate 2 make 24,
    /// which is frame 4 of the third round. A count of 2 lasts 20 steps, so step 19 still plays and
    /// step 20 has ended, both on frame 9. A negative rate runs from the last frame: 9 - 3 = 6, and
    /// after ten steps it rests on 0.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 2, 12, 4, true)]
    [InlineData(0, 2, 1, 19, 9, true)]
    [InlineData(0, 2, 1, 20, 9, false)]
    [InlineData(3, 1, 1, 4, 7, true)]
    [InlineData(0, 1, -1, 3, 6, true)]
    [InlineData(0, 1, -1, 10, 0, false)]
    public void CountStartAndRateDecideTheFrame(int start, int count, float rate, int steps, int frame, bool isPlaying)
    {
        var root = Create();
        root.Play(new KinemoraRequest(0, count, start, rate));
        Step(steps);
        Assert.Equal((frame, isPlaying), (root.CurrentFrame, root.IsPlaying));
    }

    [Fact]
    public void WhatARequestLeavesOpenStaysAsBefore()
    {
        var root = Create();
        // The label phase_1 is frame 4, so the range covers frames 4 to 13, the end included.
        root.Play(new KinemoraRequest(1, 1, -1, 2, new KinemoraRange("phase_1", 0, "phase_1", 9)));
        Assert.Equal(4, root.CurrentFrame);
        // Here -1 keeps the clip and the count, and rate and range stay too: four steps at rate 2
        // lead from 4 to 12. The next would reach 14, so play ends on 13.
        root.Play(new KinemoraRequest(-1, -1));
        Step(4);
        Assert.Equal((12, true), (root.CurrentFrame, root.IsPlaying));
        Step(1);
        Assert.Equal((13, false), (root.CurrentFrame, root.IsPlaying));
        // The template has clips 0 and 1, so a request for clip 2 is refused.
        Assert.False(root.Play(new KinemoraRequest(2)));
    }

    [Fact]
    public void AnInstanceHearsItsRequestAgainAtEveryRoundAndMayAdaptOrDropIt()
    {
        KinemoraRoot? fuse = null;
        var requests = 0;
        var bomber = Sprite with
        {
            Parts = [new("position"), new("fuse", 0, "spark")],
            Clips = [new("walk", 10, 60, [new(1, KinemoraChannel.Play, [0], [1])])],
        };
        var root = Create(bomber, _ => (fuse = Create()).Object);
        // Set before Play, because the key that sends the request lies on frame 0. The first
        // request is narrowed to frames 20 to 25, and the second is dropped by returning null.
        fuse!.Adapt = request => ++requests == 2 ? null : request with { Range = new KinemoraRange("phase_2", 0, "phase_2", 5) };
        root.Play(new KinemoraRequest(0));
        // The fuse repeats its six frames: nine steps are one round and three frames, so it shows
        // 23. The tenth step starts the carrier's second round and sends the request again; as it
        // is dropped, the fuse just goes on to 24.
        Step(9);
        Assert.Equal((1, 23), (requests, fuse.CurrentFrame));
        Step(1);
        Assert.Equal((2, 24), (requests, fuse.CurrentFrame));
        Assert.NotNull(root.Transform.Find("position/fuse/sprite"));
    }

    [Fact]
    public void AnInstanceFadesWithThePartAndTheSpriteThatCarryIt()
    {
        KinemoraRoot? fuse = null;
        var bomber = Sprite with
        {
            Parts = [new("position"), new("fuse", 0, "spark")],
            Clips = [new("fade", 10, 60, [new(1, KinemoraChannel.Opacity, [0], [0.5f])])],
        };
        var root = Create(bomber, _ => (fuse = Create()).Object);
        root.Opacity = 0.5f;
        var list = new DrawList { View = new DrawView(new Rect(0, 0, 10, 10), new Rect(0, 0, 10, 10)) };
        fuse!.Draw(list);
        // The part's 0.5 times the carrier's 0.5 gives 0.25 on every vertex of the nested sprite.
        // At zero it adds no vertices at all.
        Assert.Equal([0.25f], list.Vertices.ToArray().Select(vertex => vertex.Color.A).Distinct());
        root.Opacity = 0;
        var before = list.Vertices.Length;
        fuse.Draw(list);
        Assert.Equal(before, list.Vertices.Length);
    }

    [Fact]
    public void DrawsVisiblePartsInTheirOrderWithTheirTextures()
    {
        var root = Create();
        // The arm has a cell but its texture slot is null, so it stays out of the picture until
        // SetTexture fills slot 1.
        Assert.Equal(["body"], Drawn());

        var sword = new Texture("sword", 16, 8);
        root.SetTexture(1, sword);
        Assert.Equal(["body", "sword"], Drawn());
        // Starts at frame 5, where the arm's order changes from 9 to -1 and takes it behind the
        // body.
        root.Play(new KinemoraRequest(0, 0, 5));
        Assert.Equal(["sword", "body"], Drawn());

        root.SetHidden(root.FindPart("body"), true);
        // An unknown name must neither throw nor hide another part.
        root.SetHidden(root.FindPart("no such part"), true);
        Assert.Equal(["sword"], Drawn());
        root.Opacity = 0;
        Assert.Empty(Drawn());

        List<string> Drawn()
        {
            var list = new DrawList { View = new DrawView(new Rect(0, 0, 10, 10), new Rect(0, 0, 10, 10)) };
            root.Draw(list);
            return [.. list.Batches.ToArray().Where(batch => batch.IndexCount > 0).Select(batch => batch.Texture!.Name)];
        }
    }

    [Fact]
    public void ACellStandsOnItsOriginAtTheSpritesScale()
    {
        var root = Create();
        root.Transform.Position = new Vector3(100, 50, 0);
        var list = new DrawList { View = new DrawView(new Rect(0, 0, 10, 10), new Rect(0, 0, 10, 10)) };
        root.Draw(list);
        var corners = list.Vertices.ToArray();
        // The cell is 8 by 8 pixels at two pixels a unit, so it measures 4 by 4. Its origin, pixel
        // (4, 8), is the middle of the lower edge: x runs from 100 - 2 to 100 + 2 and y from 50 up
        // to 54.
        Assert.Equal(new Vector2(98, 50), corners.Aggregate(corners[0].Position, (low, corner) => Vector2.Min(low, corner.Position)));
        Assert.Equal(new Vector2(102, 54), corners.Aggregate(corners[0].Position, (high, corner) => Vector2.Max(high, corner.Position)));
    }

    [Fact]
    public void ATemplateSurvivesItsFile()
    {
        using var file = new MemoryStream();
        Sprite.Write(file);
        file.Position = 0;
        var copy = KinemoraTemplate.Read(file);
        Assert.Equal(Sprite.Parts, copy.Parts);
        Assert.Equal(Sprite.Cells, copy.Cells);
        Assert.Equal(Sprite.Clips[0].Tracks[3].Values, copy.Clips[0].Tracks[3].Values);
        Assert.Equal(20, copy.Clips[1].Labels!["phase_2"]);
    }
}
