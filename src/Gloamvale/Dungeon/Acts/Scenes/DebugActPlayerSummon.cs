/*
 * Plays a scripted scene step by step: the camera goes to the enemy, who performs a summoning, the
 * floor darkens, a devil appears, and then the light and the camera return. The scene owns the
 * mask and the devil; the finally clause destroys the one, and the using declaration disposes the
 * other.
 */
using System.Collections;
using System.Numerics;

namespace InGame;

/// <summary>The witch shows the player a devil. Nothing in the game changes by it.</summary>
public sealed class DebugActPlayerSummon(Player player, Enemy enemy) : ActPlayerBase(player)
{
    private const float Darkness = 0.63f;

    protected override IEnumerator Run(MainSystem sys)
    {
        var camera = Camera.Main!;
        // Saved before the first move, as the mask is placed here and the camera has to come back
        // here.
        var home = camera.Transform.Position;
        yield return CameraMove(camera, 0.8f, enemy.Loc.Forward(Dir.S).ToPosition());
        yield return new WaitForSeconds(0.5f);
        yield return enemy.ActionSummon();
        yield return new WaitForSeconds(1);

        var mask = BlackMask.Create(home);
        using var devil = SSCharacter.Create(CharacterType.Enemy, EnemyPicture.Devil);
        devil.Visible = false;
        try
        {
            yield return CAction.EaseFade(mask, EaseType.InQuad, 0, Darkness, 0.8f);
            yield return new WaitForSeconds(3);
            // Two cells north of the enemy, then half a cell to the left and 0.8 of a cell up.
            devil.UpdatePosition(
                enemy.Loc.Forward(Dir.N, 2).ToPosition() + new Vector3(-0.5f, 0.8f, 0) * Config.ActualMapChipSize);
            devil.Visible = true;
            yield return devil.DevilAppear();
            yield return new WaitForSeconds(0.3f);
            enemy.PlayWalk();
            yield return CAction.EaseFade(mask, EaseType.InQuad, Darkness, 0, 0.8f);
            yield return new WaitForSeconds(0.9f);
            yield return CameraMove(camera, 0.7f, home);
            yield return new WaitForSeconds(0.5f);
        }
        finally
        {
            mask.Destroy();
        }
    }

    private static IEnumerator CameraMove(Camera camera, float time, Vector3 pos)
    {
        // The camera keeps its own depth: z replaces that of the goal and of each eased position,
        // so only x and y move.
        var z = camera.Transform.Position.Z;
        return CAction.Ease(
            EaseType.OutQuad,
            time,
            camera.Transform.Position,
            pos with { Z = z },
            position => camera.Transform.Position = position with { Z = z });
    }
}
