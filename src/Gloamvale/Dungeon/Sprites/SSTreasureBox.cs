using System.Numerics;

namespace InGame;

/// <summary>The chest at the end of an expedition.</summary>
public sealed class SSTreasureBox : KinemoraObject
{
    private SSTreasureBox(QuarnObject quarnObject)
        : base(quarnObject)
    {
    }

    public static SSTreasureBox Create(int imageId, Vector3 position)
    {
        var box = new SSTreasureBox(
            Utils.CreateKinemoraQuarnObject(Global.KinemoraView, BundlePath.GetTreasureBox(imageId), position));
        box.BringToBack();
        return box;
    }

    public void OneShotOpen() => PlayOnce("open");

    public void OneShotClose() => PlayOnce("close");

    private void PlayOnce(string clip)
    {
        if (!IsDisposed)
        {
            Root.Play(new KinemoraRequest(Root.FindClip(clip), Count: 1));
        }
    }
}
