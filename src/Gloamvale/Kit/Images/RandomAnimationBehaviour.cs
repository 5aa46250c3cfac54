namespace Pelvane.Gloamvale;

/// <summary>Draws an animator's "rate" anew for each clip that it starts, so that figures of one kind don't move in step.</summary>
public sealed class RandomAnimationBehaviour(Animator animator) : QuarnBehaviour
{
    protected override void OnEnable() => animator.StateEntered += DrawRate;

    protected override void OnDisable() => animator.StateEntered -= DrawRate;

    private void DrawRate() => animator.SetParameter("rate", CosmeticRandom.Shared.NextSingle());
}
