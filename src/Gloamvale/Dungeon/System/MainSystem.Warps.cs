using System.Collections;
using System.Numerics;
using Pelvane.Gloamvale.ResourceModel;
using PvCommon.Randoms;

namespace InGame;

/// <content>Sudden changes of place.</content>
public sealed partial class MainSystem
{
    private const int WarpTries = 30;
    private const int StairsRoomWarpTries = 20;

    public IEnumerator Warp(CharacterBase target) => WarpInternal(target, CalcWarpLoc(target, excludeCurrentRoom: true, Random));

    public IEnumerator WarpPlayer() => Warp(Player);

    public IEnumerator WarpStairsRoom(Player player)
    {
        if (Array.Find(_floor.Rooms, _floor.IsStairsRoom) is not { } room)
        {
            yield break;
        }

        // The draws end with the first cell that will do.
        var cells = Extensions.RepeatFunc(StairsRoomWarpTries, () => room.RandomRoomCellLoc(Random)).Concat(room.RoomCellLocs);
        foreach (var loc in cells)
        {
            if (CanPlaceCharacter(loc, disallowWaterCell: true))
            {
                yield return WarpInternal(player, loc);
                yield break;
            }
        }
    }

    /// <summary>Somebody pushed the player or changed places with it.</summary>
    public void OnPlayerDisplaced(Loc from)
    {
        UpdateSpotlight(Player.Loc);
        UpdateEnemyVisible();
        if (FindRoom(Player.Loc) is not { } room || room != FindRoom(from))
        {
            OnPlayerPlaced(Player.Loc, isRestoreFromInterruption: false);
        }
    }

    public IEnumerator CameraMove(float time, Vector3 position) => DungeonEvent.FocusCamera(position, time);

    private Loc CalcWarpLoc(CharacterBase target, bool excludeCurrentRoom, RandomBase random)
    {
        var rooms = _floor.Rooms;
        if (excludeCurrentRoom && rooms.Length > 1)
        {
            rooms = Array.FindAll(rooms, room => !room.IsInside(target.Loc));
        }

        if (target is Enemy && rooms.Length > 1)
        {
            rooms = Array.FindAll(rooms, room => !room.IsInside(Player.Loc));
        }

        for (var i = 0; i < WarpTries && rooms.Length > 0; i++)
        {
            var loc = rooms.Choose(random).RandomRoomCellLoc(random);
            if (target.IsQuad ? CanPlaceQuadCharacter(target, loc) : CanPlaceCharacter(loc, disallowWaterCell: true))
            {
                return loc;
            }
        }

        return target == Player && IsPlayerStandingOnWater()
            ? _floor.CollectRoomCellLocs().Where(loc => CanPlaceCharacter(loc, disallowWaterCell: true)).FirstOrDefault(target.Loc)
            : target.Loc;
    }

    private IEnumerator WarpInternal(CharacterBase target, Loc targetLoc)
    {
        this.Play(SoundEffects.EffectWarp);
        yield return CAction.Warp(target);
        yield return new WaitForSeconds(0.36f);
        target.UpdateLoc(targetLoc);
        switch (target)
        {
            case InGame.Player:
                UpdateSpotlight(targetLoc);
                OnPlayerPlaced(targetLoc, isRestoreFromInterruption: false);
                break;
            case Enemy:
                UpdateEnemyVisible();
                break;
            default:
                Log.Warning("プレイヤー、モンスター以外のワープは未サポート");
                break;
        }

        yield return new WaitForSeconds(0.4f);
    }

    /// <summary>The player is suddenly there, without a step.</summary>
    private void OnPlayerPlaced(Loc loc, bool isRestoreFromInterruption)
    {
        if (FindRoom(loc) is { } room)
        {
            OnRoomEntering(room, loc, isRestoreFromInterruption);
            OnRoomEntered(room, loc, isRestoreFromInterruption);
        }
        else
        {
            OnPassageMoving(loc, isRestoreFromInterruption);
            OnPassageMoved(loc, isRestoreFromInterruption);
        }
    }
}
