using System.Numerics;

namespace InGame;

/// <summary>Two steps in the time of one.</summary>
public sealed class ActEnemyDoubleMove(Enemy enemy, Loc oneLoc, Loc twoLoc, Loc playerNextLoc, float duration)
    : ActEnemyBase(enemy)
{
    private readonly Vector3 _srcPosition = enemy.Loc.ToPosition();
    private readonly Vector3 _medPosition = oneLoc.ToPosition();
    private readonly Vector3 _dstPosition = twoLoc.ToPosition();
    private readonly float _onePositionZ = GetMovingPositionZ(enemy.Loc, oneLoc);
    private readonly float _twoPositionZ = GetMovingPositionZ(oneLoc, twoLoc);
    private float _elapsed;
    private bool _isFirst = true;
    private bool _isTwoFirst = true;

    public override int ConsumptionActCount => 2;

    public override bool ShouldSaveInterruptionData => false;

    public override bool IsManualUpdate() => true;

    protected override void Update(MainSystem sys)
    {
        if (_isFirst)
        {
            _isFirst = false;
            Enemy.PlayWalk(Enemy.Loc.Toward(oneLoc));
            if (CanSkipMoveAnimation(sys))
            {
                Enemy.PlayWalk(oneLoc.Toward(twoLoc));
                IsRunFinished = true;
                return;
            }

            Enemy.Visible = sys.IsVisibleFromPlayer(oneLoc, playerNextLoc);
        }

        _elapsed += Time.DeltaTime;
        var steps = GetStepShare(_elapsed, duration) * 2;
        if (steps < 1)
        {
            Enemy.Position = Utils.Lerp(_srcPosition, _medPosition, steps, _onePositionZ);
            return;
        }

        if (_isTwoFirst)
        {
            _isTwoFirst = false;
            Enemy.PlayWalk(oneLoc.Toward(twoLoc));
            Enemy.Visible = sys.IsVisibleFromPlayer(twoLoc, playerNextLoc);
        }

        Enemy.Position = Utils.Lerp(_medPosition, _dstPosition, steps - 1, _twoPositionZ);
        if (_elapsed >= duration)
        {
            IsRunFinished = true;
            Enemy.Position = _dstPosition;
        }
    }

    protected override void OnFinished(MainSystem sys) => Enemy.UpdateLoc(twoLoc);

    private bool CanSkipMoveAnimation(MainSystem sys) =>
        !Enemy.IsBoss
        && sys.CanSkipEnemyMoveAnimation(Enemy.Loc, oneLoc, playerNextLoc)
        && sys.CanSkipEnemyMoveAnimation(oneLoc, twoLoc, playerNextLoc);
}
