using System.Numerics;

namespace InGame;

/// <summary>An effect that nobody waits for or owns: it plays once and removes itself.</summary>
internal sealed class PassingEffect(KinemoraRoot root) : QuarnBehaviour
{
    /// <summary>Before all characters, but behind the numbers.</summary>
    private const float Depth = 0.002f;

    public static void Show(string effectName, Vector3 position, float scale = 1)
    {
        var effect = SSEffect.GetEffectQuarnObject(effectName, position);
        effect.Transform.Position = position with { Z = Depth };
        effect.Transform.LocalScale *= new Vector3(scale, scale, 1);
        var root = effect.GetComponentInChildren<KinemoraRoot>(true)!;
        root.Play(new KinemoraRequest(Count: 1));
        effect.AddComponent(new PassingEffect(root));
    }

    protected override void LateUpdate()
    {
        if (!root.IsPlaying)
        {
            Object.Destroy();
        }
    }
}
