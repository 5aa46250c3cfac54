/*
 * Checks positions in the tree of transforms: what a change of parent keeps, how a rotation acts
 * on points, and that the tree can't become a ring. The constructor makes a loop first, because
 * the objects join the world it sets up.
 */
using System.Numerics;

namespace Quarn.Tests.Scenes;

public sealed class TransformTests
{
    public TransformTests() => _ = new FrameLoop();

    [Fact]
    public void ANewParentKeepsOrMovesThePlaceInTheWorld()
    {
        var parent = new QuarnObject("parent");
        parent.Transform.LocalPosition = new Vector3(100, 50, 0.5f);
        parent.Transform.LocalScale = new Vector3(2, 2, 1);
        var child = new QuarnObject("child").Transform;
        child.Position = new Vector3(10, 20, 0);

        child.SetParent(parent.Transform);
        Assert.Equal(new Vector3(10, 20, 0), child.Position);
        // The world place is kept by undoing the parent's offset and scale: (10 - 100) / 2 = -45
        // and (20 - 50) / 2 = -15.
        Assert.Equal(new Vector3(-45, -15, -0.5f), child.LocalPosition);

        child.SetParent(null);
        // With false the local place is kept instead. Freed from its parent the child has (10, 20,
        // 0), so it lands at 100 + 2 * 10 and 50 + 2 * 20.
        child.SetParent(parent.Transform, false);
        Assert.Equal(new Vector3(120, 90, 0.5f), child.Position);
    }

    [Fact]
    public void HalfATurnAboutTheUprightAxisMirrors()
    {
        var card = new QuarnObject("card").Transform;
        card.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitY, MathF.PI);
        var corner = Vector2.Transform(new Vector2(3, 4), card.WorldMatrix);
        // Turning by pi about y negates x and leaves y. MathF.PI is rounded, hence the comparison
        // to four places.
        Assert.Equal(-3, corner.X, 4);
        Assert.Equal(4, corner.Y, 4);
    }

    [Fact]
    public void NothingCanBePlacedBelowItself()
    {
        var parent = new QuarnObject("parent");
        var child = new QuarnObject("child", parent: parent);
        Assert.Throws<InvalidOperationException>(() => parent.Transform.SetParent(child.Transform));
    }
}
