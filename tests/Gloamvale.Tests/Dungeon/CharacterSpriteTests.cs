/*
 * Checks character sprites in a running test scene: which clip a direction selects, how long waits
 * last, where figures stand and how a bomber's fuse burns. Each test gets its own frame loop, and
 * time passes only when that loop is stepped. Clips are recognised by the position they give a
 * node, and waits are measured by counting steps.
 */
using System.Numerics;
using InGame;
using Quarn;

namespace Gloamvale.Tests.Dungeon;

public sealed class CharacterSpriteTests
{
    /// <summary>
    /// A clip's number is the first of its block plus an offset for the direction: SW is 1, N is 4
    /// and SE is 7.
    /// </summary>
    private const int FirstWalkClip = 8;
    private const int FirstSkillClip = 16;

    private readonly FrameLoop _loop = SceneAssets.StartScene();

    [Fact]
    public void TurningKeepsTheFeetInStep()
    {
        using var hero = SSCharacter.Create(CharacterType.Player, 0);
        // Moves away from the first frame, so that a clip which started over on turning would be
        // noticed.
        _loop.Step(20);
        var frame = hero.FrameNoNow;

        hero.PlayWalk(Dir.N);
        Assert.Equal((FirstWalkClip + 4, frame), (PlayingClip(hero), hero.FrameNoNow));
        hero.PlayWalk(Dir.SE);
        Assert.Equal(FirstWalkClip + 7, PlayingClip(hero));

        hero.PlaySkill(Dir.SW);
        Assert.Equal(FirstSkillClip + 1, PlayingClip(hero));

        using var fairy = SSCharacter.Create(CharacterType.Npc, 0);
        // This character has no damage clip, which is reported by an exception.
        Assert.Contains("アニメーション", Assert.Throws<ArgumentException>(() => fairy.PlayDamage(Dir.S)).Message, StringComparison.Ordinal);
    }

    [Fact]
    public void WaitsEndWithTheClipOrWithPatience()
    {
        using var hero = SSCharacter.Create(CharacterType.Player, 0);
        // No skill is playing, so the wait gives up after about 300 frames. The last argument
        // tolerates one frame either way.
        Assert.Equal(301, CountFrames(hero.WaitAnimation()), 1d);

        hero.PlaySkill(Dir.S);
        Assert.Equal(60, CountFrames(hero.WaitAnimation()), 1d);
        hero.PlaySkill(Dir.S);
        // The limit of 20 frames ends the wait before the 60 frames of the clip are over.
        Assert.Equal(20, CountFrames(hero.WaitAnimation(frameCount: 20)), 1d);
        hero.Visible = false;
        // An invisible character is not waited for at all.
        Assert.Equal(0, CountFrames(hero.WaitAnimation()));
    }

    [Fact]
    public void BigEnemiesStandOnTheMiddleOfTheirCells()
    {
        var setting = SSCharacterSetting.GetCharacterSetting(CharacterType.Enemy, 19);
        Assert.Equal((true, 2.5f, 22.5f, 49.5f), (setting.IsQuad, setting.ShadowScale, setting.StandOffsetY, setting.ShadowOffsetY));

        using var hero = SSCharacter.Create(CharacterType.Player, 0);
        // The standing offset is added to Y, so -180 + 22.5 gives -157.5, while X and Z stay as
        // they are.
        hero.UpdatePosition(new Vector3(90, -180, 0.5f));
        Assert.Equal(new Vector3(90, -157.5f, 0.5f), hero.Position);
    }

    /// <summary>
    /// Row 3 lies north of row 4, so moving either way gives the depth of row 3, shifted by
    /// 0.00016.
    /// </summary>
    [Theory]
    [InlineData(3, 4)]
    [InlineData(4, 3)]
    public void BetweenRowsTheNorthernOneDecidesWhatIsInFront(int from, int to) =>
        Assert.Equal(new Loc(3, 1).ToPosition().Z - 0.00016f, SSCharacter.GetMovingPositionZ(new Loc(from, 1), new Loc(to, 1)), 0.000001f);

    [Fact]
    public void AnAlertedFuseDoesNotCalmDown()
    {
        using var bomber = SSCharacter.Create(CharacterType.Enemy, 15);
        var fuse = bomber.GetQuarnObject().Transform.Find("position/doukasen/enemy_15_enemy_15_sub")!.Object.GetComponent<KinemoraRoot>()!;
        AssertFuseBurns(10, 30);

        bomber.ChangeBlastMode(BlastMode.Alert);
        // Active after Alert has no effect: the fuse keeps to frames 35 to 55. Only Silent ends
        // the alert.
        bomber.ChangeBlastMode(BlastMode.Active);
        AssertFuseBurns(35, 55);
        bomber.ChangeBlastMode(BlastMode.Silent);
        AssertFuseBurns(0, 0);

        void AssertFuseBurns(int first, int last)
        {
            // The fuse hears of its new phase when the walk reaches its next key.
            _loop.Step(40);
            // Sampling 60 frames covers the longest range expected here, 21 frames, more than
            // once, so the lowest and highest frames are both met.
            var frames = new HashSet<int>();
            for (var i = 0; i < 60; i++)
            {
                _loop.Step();
                frames.Add(fuse.CurrentFrame);
            }

            Assert.Equal((first, last), (frames.Min(), frames.Max()));
        }
    }

    /// <summary>
    /// Relies on the clips of the test scene moving this node to an X equal to their own number.
    /// </summary>
    private static int PlayingClip(SSCharacter character) => (int)character.Root.Transform.Find("position")!.LocalPosition.X;

    /// <summary>
    /// Runs the steps as a routine of the world and counts frames until it finishes. One that is
    /// finished right after Start counts 0; one that never ends would hang the test.
    /// </summary>
    private int CountFrames(System.Collections.IEnumerator steps)
    {
        var routine = _loop.World.Routines.Start(steps);
        var frames = 0;
        for (; !routine.IsFinished; frames++)
        {
            _loop.Step();
        }

        return frames;
    }
}
