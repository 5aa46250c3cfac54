using System.Numerics;

namespace InGame;

/// <summary>One step.</summary>
public sealed class ActEnemyMove : ActEnemyBase
{
    private readonly Loc _playerNextLoc;
    private readonly Vector3 _srcPos;
    private readonly Vector3 _dstPos;
    private readonly float _positionZ;
    private readonly float _duration = Config.WalkingDuration;
    private float _elapsed;
    private bool _isFirst = true;

    /// <param name="enemy">Who walks. From now on others find it heading for the cell.</param>
    /// <param name="nextLoc">Where to.</param>
    /// <param name="playerNextLoc">Where the player will stand, which decides what it sees.</param>
    public ActEnemyMove(Enemy enemy, Loc nextLoc, Loc playerNextLoc)
        : base(enemy)
    {
        NextLoc = nextLoc;
        _playerNextLoc = playerNextLoc;
        _srcPos = enemy.Loc.ToPosition();
        _dstPos = nextLoc.ToPosition();
        _positionZ = GetMovingPositionZ(enemy.Loc, nextLoc);
        enemy.UpdateNextLoc(nextLoc);
    }

    public Loc NextLoc { get; }

    public override bool ShouldSaveInterruptionData => false;

    public override bool IsManualUpdate() => true;

    protected override void Update(MainSystem sys)
    {
        if (_isFirst)
        {
            _isFirst = false;
            Enemy.PlayWalk(Enemy.Loc.Toward(NextLoc));
            if (CanSkipMoveAnimation(sys))
            {
                IsRunFinished = true;
                return;
            }
        }

        _elapsed += Time.DeltaTime;
        Enemy.Position = Utils.Lerp(_srcPos, _dstPos, GetStepShare(_elapsed, _duration), _positionZ);
        if (_elapsed >= _duration)
        {
            IsRunFinished = true;
            Enemy.Position = _dstPos;
        }
    }

    protected override void OnFinished(MainSystem sys) => Enemy.UpdateLoc(NextLoc);

    private bool CanSkipMoveAnimation(MainSystem sys) =>
        !Enemy.IsBoss && sys.CanSkipEnemyMoveAnimation(Enemy.Loc, NextLoc, _playerNextLoc);
}
