using System.Numerics;

namespace InGame;

/// <summary>One step, in which the player picks up what lies there.</summary>
public sealed class ActPlayerMove(Player player, Dir dir, FieldItemContentModel? fieldItem, float duration)
    : ActPlayerBase(player)
{
    private readonly Loc _nextLoc = player.Loc.Forward(dir);
    private readonly Vector3 _srcPos = player.Loc.ToPosition();
    private readonly Vector3 _dstPos = player.Loc.Forward(dir).ToPosition();
    private readonly float _positionZ = GetMovingPositionZ(player.Loc, player.Loc.Forward(dir));
    private float _elapsed;
    private bool _isFirst = true;
    private bool _shouldSaveInterruptionData;

    public override bool ShouldSaveInterruptionData => _shouldSaveInterruptionData;

    public override bool IsManualUpdate() => true;

    public override PlayerActRecord ToPlayerActRecord() => new(PlayerActType.Move, dir);

    protected override void Update(MainSystem sys)
    {
        if (_isFirst)
        {
            _isFirst = false;
            Player.PlayWalk(dir);
            sys.UpdateSpotlight(_nextLoc);
            AnnounceStep(sys);
        }

        _elapsed += Time.DeltaTime;
        Player.Position = Utils.Lerp(_srcPos, _dstPos, GetStepShare(_elapsed, duration), _positionZ);
        if (_elapsed >= duration)
        {
            IsRunFinished = true;
            Player.Position = _dstPos;
        }

        Player.SyncCameraPosition();
        sys.UpdatePassageSpotlightPosition(Player.Position);
    }

    protected override void OnFinished(MainSystem sys)
    {
        base.OnFinished(sys);
        var oldRoom = sys.FindRoom(Player.Loc);
        Player.UpdateLoc(_nextLoc);
        if (fieldItem is not null)
        {
            _shouldSaveInterruptionData = true;
            TakeFieldItem(fieldItem, sys);
        }

        AnnounceArrival(oldRoom, sys);
    }

    private void AnnounceStep(MainSystem sys)
    {
        switch (sys.FindRoom(Player.Loc), sys.FindRoom(_nextLoc))
        {
            case (not null, { } room):
                sys.OnRoomMoving(room, _nextLoc);
                break;
            case (null, { } room):
                sys.OnRoomEntering(room, _nextLoc, isRestoreFromInterruption: false);
                break;
            case ({ } room, null):
                sys.OnRoomExiting(room, _nextLoc);
                break;
            default:
                sys.OnPassageMoving(_nextLoc, isRestoreFromInterruption: false);
                break;
        }
    }

    private void AnnounceArrival(Room? oldRoom, MainSystem sys)
    {
        switch (oldRoom, sys.FindRoom(_nextLoc))
        {
            case (not null, { } room):
                sys.OnRoomMoved(room, _nextLoc);
                break;
            case (null, { } room):
                _shouldSaveInterruptionData = true;
                sys.OnRoomEntered(room, _nextLoc, isRestoreFromInterruption: false);
                break;
            case ({ } room, null):
                _shouldSaveInterruptionData = true;
                sys.OnRoomExited(room, _nextLoc);
                break;
            default:
                sys.OnPassageMoved(_nextLoc, isRestoreFromInterruption: false);
                break;
        }
    }
}
