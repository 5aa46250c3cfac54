using System.Numerics;
using InGame;
using Quarn;

namespace Gloamvale.Play.Tests.Runs;

/// <summary>What a fight looks like. The hero faces east, and the monster stands before him.</summary>
public sealed class BlowTests : IDisposable
{
    private readonly Arena _arena = new();
    private readonly Enemy _monster;

    public BlowTests()
    {
        _arena.Prepare(new Loc(3, 3));
        _monster = _arena.AddMonster("Slime", new Loc(3, 4));
    }

    public void Dispose() => _arena.Dispose();

    [Fact]
    public void TheHeroDrawsBackAndTheVictimFlashesAndRecoilsInTheFrameOfTheHit()
    {
        var (hero, hp, effects) = (_arena.Player, _monster.Hp, CountEffects());
        var furthestBack = 0f;
        _arena.Sys.ExecutePlayerAttack();
        for (var frame = 0; frame < 30 && _monster.Hp == hp; frame++)
        {
            Assert.Null(SpriteOf(_monster).ColorBlend);
            furthestBack = MathF.Min(furthestBack, CellsEast(hero));
            _arena.Loop.Step();
        }

        Assert.InRange(furthestBack, -0.5f, -0.2f);
        Assert.InRange(CellsEast(hero), 0.3f, 0.6f);
        Assert.InRange(CellsEast(_monster), 0.1f, 0.5f);
        Assert.Equal(Color.White, SpriteOf(_monster).ColorBlend?.Color);
        Assert.Equal(effects + 1, CountEffects());

        _arena.WaitForInput();
        _arena.Loop.Step(30);
        Assert.All((CharacterBase[])[hero, _monster], one => Assert.Equal((0, null), (MathF.Round(CellsEast(one), 3), SpriteOf(one).ColorBlend)));
        Assert.Equal(effects, CountEffects());
    }

    [Fact]
    public void AMonsterThatLooksElsewhereStillDodgesAwayFromTheBlow()
    {
        _monster.PlayWalk(Dir.S);
        _arena.Player.UpdateLoc(_monster.Loc.Forward(Dir.E));
        _arena.Player.PlayWalk(Dir.W);

        _arena.Sys.StartRoutine(CharacterUtils.Miss(_arena.Player, _monster, _arena.Sys));
        _arena.Loop.Step(14);

        Assert.InRange(CellsEast(_monster), -0.5f, -0.2f);
    }

    [Fact]
    public void ALastingTintComesBackAfterTheFlash()
    {
        var red = new Color(1, 0, 0);
        _arena.Play(_monster.Fade(0.1f, red, 0, 0.5f));

        _monster.ShowHit(_arena.Player);
        _arena.Loop.Step();
        Assert.Equal(Color.White, SpriteOf(_monster).ColorBlend?.Color);

        _arena.Loop.Step(30);
        Assert.Equal(red.WithAlpha(0.5f), SpriteOf(_monster).ColorBlend?.Color);
    }

    [Fact]
    public void AMonsterThatHasBurstHasItsShapeAgainForBeingTamed()
    {
        var feet = _monster.GetBody()!.Parent!;
        _arena.Sys.StartRoutine(CAction.DeadEnemy(_monster));
        _arena.Loop.Step(24);
        Assert.InRange(feet.LocalScale.Y, 0, 0.3f);

        _arena.Loop.Step(40);
        Assert.Equal((Vector3.One, null), (feet.LocalScale, SpriteOf(_monster).ColorBlend));
    }

    [Fact]
    public void AHiddenMonsterGivesNothingAwayWhenItIsHit()
    {
        var effects = CountEffects();
        _monster.Visible = false;
        _monster.ShowHit(_arena.Player);
        Assert.Equal(effects, CountEffects());

        _monster.Visible = true;
        _arena.Loop.Step();
        Assert.Null(SpriteOf(_monster).ColorBlend);
    }

    private static KinemoraRoot SpriteOf(CharacterBase character) => character.GetBody()!.Parent!.Parent!.Object.GetComponent<KinemoraRoot>()!;

    /// <summary>How far from its cell the body is drawn.</summary>
    private static float CellsEast(CharacterBase character) =>
        (character.GetBody()!.Position.X - character.Loc.ToPosition().X) / Config.ActualMapChipSize;

    private static int CountEffects() => Global.KinemoraView!.Children.Count(child => child.Object.Name.Contains("effect_blow", StringComparison.OrdinalIgnoreCase));
}
