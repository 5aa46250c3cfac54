using System.Collections;
using System.Numerics;

namespace InGame;

/// <content>Sudden changes of place.</content>
public sealed partial class MainSystem
{
    public IEnumerator Warp(CharacterBase target) =>
        throw new NotImplementedException();

    public IEnumerator WarpPlayer() =>
        throw new NotImplementedException();

    public IEnumerator WarpStairsRoom(Player player) =>
        throw new NotImplementedException();

    public IEnumerator CameraMove(float time, Vector3 position) =>
        throw new NotImplementedException();
}
