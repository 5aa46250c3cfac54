namespace InGame;

/// <summary>Keeps a bomber's fuse in the stretch of its clip that shows how far it has burnt.</summary>
public sealed class BomberHelper : QuarnBehaviour
{
    private const int LoopLength = 20;

    private BlastMode _blastMode;

    /// <summary>Shows with the next clip that the bomber asks its fuse for.</summary>
    public BlastMode PendingBlastMode { get; set; } = BlastMode.Active;

    protected override void Awake() => Object.GetComponent<KinemoraRoot>()!.Adapt = Adapt;

    private KinemoraRequest? Adapt(KinemoraRequest request)
    {
        if (PendingBlastMode == BlastMode.None)
        {
            return request;
        }

        if (PendingBlastMode == _blastMode)
        {
            return null;
        }

        _blastMode = PendingBlastMode;
        var (phase, length) = _blastMode switch
        {
            BlastMode.Silent => ("phase_0", 0),
            BlastMode.Active => ("phase_1", LoopLength),
            _ => ("phase_2", LoopLength),
        };
        return request with { Count = SSCharacter.Infinity, Range = new KinemoraRange(phase, 0, phase, length) };
    }
}
