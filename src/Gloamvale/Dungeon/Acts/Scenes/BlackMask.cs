/*
 * Makes a black sprite on the map layer and enlarges it for scenes; its z becomes 0 whatever depth
 * the given position has.
 */
using System.Numerics;

namespace InGame;

/// <summary>Darkness over the whole floor, for scenes.</summary>
public static class BlackMask
{
    private const float Scale = 100;

    public static QuarnObject Create(Vector3 position = default)
    {
        var mask = QuarnUtils.Create(BundlePath.GetBlack40x40(), LayerManager.GetLayer(LayerManager.Map).Transform);
        mask.ScaleBy(Scale);
        mask.Transform.Position = Utils.SubstituteZ(position, 0);
        return mask;
    }
}
