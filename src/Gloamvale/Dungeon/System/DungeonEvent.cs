using System.Collections;
using System.Numerics;
using Pelvane.Gloamvale.ResourceModel;
using PvCommon;

namespace InGame;

/// <summary>Scenes that play between two turns.</summary>
public static class DungeonEvent
{
    private const int WitchImageId = 3;
    private const int WitchShadowFrame = 40;
    private const int WitchShadowlessFrame = 260;
    private const int WitchFarewellFrame = 150;
    private const float TourSpeed = 500;

    /// <summary>Brings the camera gently to somebody.</summary>
    public static IEnumerator FocusCamera(CharacterBase target, float time) => FocusCamera(GetCameraPosition(target), time);

    /// <inheritdoc cref="FocusCamera(CharacterBase, float)"/>
    public static IEnumerator FocusCamera(Vector3 target, float time)
    {
        var camera = Camera.Main!.Transform;
        return CAction.Ease(EaseType.OutQuad, time, camera.Position, target, SetCamera);
    }

    /// <summary>Moves the camera evenly.</summary>
    public static IEnumerator MoveCamera(CharacterBase target, float duration) => MoveCamera(GetCameraPosition(target), duration);

    /// <inheritdoc cref="MoveCamera(CharacterBase, float)"/>
    public static IEnumerator MoveCamera(Vector3 target, float time)
    {
        var camera = Camera.Main!.Transform;
        return CAction.Lerp(time, camera.Position, target, SetCamera);
    }

    /// <summary>A tour of the floor that ends at the boss.</summary>
    public static IEnumerator EncounterBoss(Enemy bossEnemy, Func<int, IEnumerator> playEncounterBossDrama, MainSystem sys)
    {
        var player = sys.Player;
        var home = Camera.Main!.Transform.Position;
        var tour = Tour(player.Loc, sys.Floor);
        yield return sys.IsReplaying ? tour : OfferToSkip(tour, sys);
        if (!sys.IsBossRushDungeon)
        {
            var bosses = sys.ChooseEnemies(enemy => enemy.IsBoss);
            yield return bosses.Length < 2 ? FocusCamera(bossEnemy, 1.1f) : FocusCamera(GetMiddle([player, .. bosses]), 1.1f);
            if (bossEnemy.Master.BossEncounterDramaId is { } dramaId)
            {
                yield return playEncounterBossDrama(dramaId);
            }
        }

        yield return new WaitForSeconds(0.3f);
        yield return FocusCamera(home, 0.8f);
        yield return new WaitForSeconds(0.1f);
        sys.ShowUi();
    }

    /// <summary>The cells from one to another over dry ground, both included; only the first one if there is no way.</summary>
    public static Loc[] CalcShortestPath(Loc src, Loc dst, Floor floor)
    {
        var steps = CountSteps(src, dst, floor);
        List<Loc> path = [src];
        for (var step = steps.GetValueOrDefault(src); step > 1; step--)
        {
            var last = path[^1];
            var next = last.Forwards8(last.Toward(dst))
                .Where(loc => steps.GetValueOrDefault(loc) == step - 1 && floor.CanAdvance(last, last.Toward(loc), canMoveWater: false))
                .Take(1)
                .ToArray();
            if (next is [])
            {
                break;
            }

            path.AddRange(next);
        }

        return [.. path];
    }

    /// <summary>The witch shows herself at the stairs that a devil has left behind.</summary>
    public static IEnumerator StartWitchEvent(bool isDevil, MainSystem sys)
    {
        var player = sys.Player;
        sys.HideUi();
        var stairs = sys.Floor.StairsLoc;
        foreach (var loc in CalcShortestPath(player.Loc, stairs with { Row = stairs.Row + 3 }, sys.Floor).Skip(1))
        {
            yield return CAction.MoveCharacterWithSyncCamera(player, player.Loc, loc, CancellationToken.None);
        }

        player.PlayWalk(Dir.N);
        var home = Camera.Main!.Transform.Position;
        yield return new WaitForSeconds(0.5f);
        var north = player.Loc.Forward(Dir.N);
        yield return FocusCamera(north.ToPosition() + Utils.GetCameraOffset(), 1);

        using (var witch = SSCharacter.Create(CharacterType.Npc, WitchImageId))
        {
            witch.SetShadowVisible(false);
            witch.UpdatePosition(north.Forward(Dir.N).ToPosition());
            sys.Play(SoundEffects.EnemyGravityAttack);
            witch.Play("appear_0", 1);
            yield return witch.Root.WaitAnimation(WitchShadowFrame);
            witch.SetShadowVisible(true);
            yield return witch.Root.WaitAnimation();
            witch.Play("walk_0", SSCharacter.Infinity);
            yield return new WaitForSeconds(1.2f);
            yield return sys.PlayHelpIf(ChooseWitchHelp(isDevil, sys));

            witch.Play("exit_0", 1);
            yield return witch.Root.WaitAnimation(WitchFarewellFrame);
            sys.Play(SoundEffects.EnemyGravityAttack);
            yield return witch.Root.WaitAnimation(WitchShadowlessFrame);
            witch.SetShadowVisible(false);
            yield return witch.Root.WaitAnimation();
        }

        yield return FocusCamera(home, 1);
        sys.UpdateMinimap();
        sys.ShowUi();
    }

    private static int ChooseWitchHelp(bool isDevil, MainSystem sys)
    {
        if (isDevil)
        {
            return HelpIdGetter.WitchEventInDevilFloor;
        }

        return sys.NeedsPlayHelp(HelpIdGetter.WitchEventInDevilDragonFloorFirstTime)
            ? HelpIdGetter.WitchEventInDevilDragonFloorFirstTime
            : HelpIdGetter.WitchEventInDevilDragonFloor;
    }

    private static IEnumerator Tour(Loc start, Floor floor)
    {
        var (right, bottom) = (floor.Cols - 7, Math.Max(14, floor.Rows - 16));
        Loc[] stops = [new(14, 6), new(14, right), new(bottom, right), new(bottom, 6), new(14, 6)];
        yield return new WaitForSeconds(0.7f);
        yield return Travel(start, stops[0]);
        yield return new WaitForSeconds(0.4f);
        foreach (var (from, to) in stops.Zip(stops.Skip(1)).Where(way => way.First != way.Second))
        {
            yield return Travel(from, to);
            yield return new WaitForSeconds(0.3f);
        }
    }

    /// <summary>Plays a scene under the button that skips stories. The scene must change nothing but the picture.</summary>
    private static IEnumerator OfferToSkip(IEnumerator scene, MainSystem sys)
    {
        using var skip = new CancellationTokenSource();
        var offer = new QuarnObject("Skip", RectTransform.Fill(), sys.Object);
        DramaView.CreateSkipButton(offer).Bind(GamePad.ButtonType.DramaAllSkip, skip.Cancel);
        var playing = TaskHelper.StartCoroutine(scene, skip.Token, sys);
        while (!playing.IsCompleted)
        {
            yield return null;
        }

        offer.Destroy();
        if (!playing.IsCanceled)
        {
            yield return playing;
        }
    }

    private static IEnumerator Travel(Loc from, Loc to) =>
        MoveCamera(to.ToPosition(), Utils.Distance2D(from.ToPosition(), to.ToPosition()) / TourSpeed);

    // The camera stays before everything, whatever it looks at.
    private static void SetCamera(Vector3 position)
    {
        var camera = Camera.Main!.Transform;
        camera.Position = Utils.SubstituteZ(position, camera.Position.Z);
    }

    private static Vector3 GetCameraPosition(CharacterBase target) => target.ActualPosition + Utils.GetCameraOffset();

    private static Vector3 GetMiddle(CharacterBase[] characters) =>
        characters.Aggregate(Vector3.Zero, (sum, character) => sum + character.ActualPosition) / characters.Length;

    /// <summary>How far each cell is from the destination, which counts 1; the search ends at the source.</summary>
    private static Dictionary<Loc, int> CountSteps(Loc src, Loc dst, Floor floor)
    {
        var steps = new Dictionary<Loc, int> { [dst] = 1 };
        var next = new Queue<Loc>([dst]);
        while (!steps.ContainsKey(src) && next.TryDequeue(out var loc))
        {
            foreach (var neighbor in loc.Neighbors())
            {
                if (floor.CanAdvance(loc, loc.Toward(neighbor), canMoveWater: false) && steps.TryAdd(neighbor, steps[loc] + 1))
                {
                    next.Enqueue(neighbor);
                }
            }
        }

        return steps;
    }
}
