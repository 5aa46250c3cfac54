using System.Numerics;

namespace InGame;

/// <summary>A trap's sprite, which stays hidden until the player has found the trap.</summary>
public sealed class SSTrap : KinemoraObject
{
    private readonly int _animationIndexOn;
    private readonly int _animationIndexOff;

    private SSTrap(QuarnObject quarnObject)
        : base(quarnObject)
    {
        quarnObject.ActiveSelf = false;
        _animationIndexOn = Root.FindClip("on");
        _animationIndexOff = Root.FindClip("off");
    }

    public static SSTrap Create(TrapMaster trapMaster, Vector3 position)
    {
        var trap = new SSTrap(Utils.CreateKinemoraQuarnObject(Global.KinemoraView, BundlePath.GetTrap(trapMaster.ImageName), position));
        trap.BringToBack();
        return trap;
    }

    public void PlayOn() => Play(_animationIndexOn, SSCharacter.Infinity);

    public void PlayOff() => Play(_animationIndexOff, 1);

    public void Stop()
    {
        if (!IsDisposed)
        {
            Root.Stop();
        }
    }

    private void Play(int index, int playTimes)
    {
        if (!IsDisposed)
        {
            Root.Play(new KinemoraRequest(index, playTimes));
        }
    }
}
