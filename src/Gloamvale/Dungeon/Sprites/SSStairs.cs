using System.Numerics;

namespace InGame;

/// <summary>The crystal through which the hero leaves a dungeon's last floor.</summary>
public sealed class SSStairs : KinemoraObject
{
    private SSStairs(QuarnObject quarnObject)
        : base(quarnObject)
    {
    }

    /// <summary>Stands behind whoever steps onto the cell.</summary>
    public static SSStairs Create(Vector3 position) => new(Utils.CreateKinemoraQuarnObject(
        Global.KinemoraView,
        BundlePath.GetStairsInBottomFloor(),
        position + Config.GetCharacterStandPositionOffset() + new Vector3(0, 0, SSCharacter.GetThresholdZ())));
}
