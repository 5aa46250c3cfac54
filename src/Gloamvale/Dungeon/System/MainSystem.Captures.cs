using System.Collections;
using Pelvane.Gloamvale.ResourceModel;

namespace InGame;

/// <content>Enemies that leave the floor, some of them as friends.</content>
public sealed partial class MainSystem
{
    /// <summary>Takes a dead enemy off the floor and decides whether it follows the player home.</summary>
    public void RemoveEnemy(Enemy enemy, DeathCauseType deathCauseType)
    {
        if (_enemies.Remove(enemy))
        {
            _floorEnemyDisposables.Add(enemy);
            enemy.Visible = false;
        }

        if (enemy.ImageId == EnemyPicture.StairsCrystal)
        {
            _floor.ShowStairsCrystal();
        }

        if (DrawCaptureEnemy(enemy, deathCauseType))
        {
            _capturedEnemiesOnTurn.Add(enemy);
        }
    }

    public bool IsTamedEnemy(int enemyMasterId) =>
        GalleryModel.IsTamedEnemy(enemyMasterId) || _dungeonAchievementRecorder.IsTamed(enemyMasterId);

    public bool IsTamedEnemy(CharacterBase target) => target is Enemy enemy && IsTamedEnemy(enemy.Id);

    /// <summary>False when the species was tamed before.</summary>
    public bool TrySetTamed(int enemyMasterId)
    {
        if (IsTamedEnemy(enemyMasterId))
        {
            return false;
        }

        _dungeonAchievementRecorder.SetTamed(enemyMasterId);
        return true;
    }

    /// <summary>Shows the captures of this turn; every act that can kill runs it at its end.</summary>
    public IEnumerator OnCaptureEnemyIfExists(bool isOwnerDied)
    {
        Enemy[] captured = Player.Hp > 0 && !IsReplaying ? [.. _capturedEnemiesOnTurn] : [];
        _capturedEnemiesOnTurn.Clear();
        foreach (var enemy in captured)
        {
            if (!IsTamedEnemy(enemy.Id) || HasCaptureStatus(enemy))
            {
                yield return Capture(enemy, isOwnerDied);
            }
        }
    }

    public void IncreaseEnemyKilledCount(int enemyId) => _dungeonAchievementRecorder.IncreaseKilledCount(enemyId);

    private static bool HasCaptureStatus(Enemy enemy) =>
        enemy.IsStatusAny(StatusType.EnemyCaptureSuccessRateUp, StatusType.EnemyCaptureSuccessPromise);

    private bool DrawCaptureEnemy(Enemy target, DeathCauseType deathCauseType)
    {
        if ((IsReplaying && ReplayManager.IsIgnoreDrawEnemyCapture)
            || target.IsBoss
            || !CanCaptureEnemyDungeon
            || !deathCauseType.IsCapturable(target))
        {
            return false;
        }

        if (target.IsStatus(StatusType.EnemyCaptureSuccessPromise))
        {
            return true;
        }

        var rateUp = target.TryGetStatusOne(StatusType.EnemyCaptureSuccessRateUp);
        return IsFirePermyriad(rateUp is null
            ? target.CaptureSuccessRate
            : (int)(rateUp.SafeGetValue(1, 100) / 100.0 * target.CaptureSuccessRate));
    }

    private IEnumerator Capture(Enemy enemy, bool isOwnerDied)
    {
        if (isOwnerDied)
        {
            IncreaseEnemyKilledCount(enemy.Id);
        }

        enemy.RemoveStatusAll();
        yield return new WaitForSeconds(0.8f);
        enemy.Visible = true;
        enemy.SetAlpha(1);
        enemy.PlayWalk(enemy.Toward(Player));
        this.Play(SoundEffects.EnemyTame);
        yield return Parallel(SSEffect.Capture(enemy), EffectAnim.JumpInCaptureEvent(enemy));
        yield return new WaitForSeconds(0.2f);
        var isTamed = TrySetTamed(enemy.Id);
        if (ReplayManager.IsRecording)
        {
            yield return ShowDialog(DialogModelFactory.CreateEnemyCapture(isTamed, enemy));
        }

        yield return new WaitForSeconds(0.5f);
        this.Play(SoundEffects.PlayerDungeonExit);
        yield return enemy.EffectExit(this);
        enemy.Visible = false;
    }
}
