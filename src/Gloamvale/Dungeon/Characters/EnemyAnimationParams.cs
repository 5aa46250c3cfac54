namespace InGame;

/// <summary>How an enemy's blow looks.</summary>
/// <param name="AttackHitStartFrameNo">The frame of the clip in which it hits.</param>
/// <param name="AdditionalAttackHitStartFrameNo">The same for the second hit of a double blow.</param>
/// <param name="AttackApproachDistanceRate">How far the enemy lunges towards the next cell, in percent.</param>
public readonly record struct EnemyAnimationParams(
    int AttackHitStartFrameNo, int AdditionalAttackHitStartFrameNo, int AttackApproachDistanceRate);
