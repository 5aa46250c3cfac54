using System.Numerics;
using Pelvane.Drama.ViewModels;

namespace PvCommon.Tests.Drama;

public sealed class RotationTests
{
    [Theory]
    [InlineData(30)]
    [InlineData(-120)]
    public void ATurnInTheScreenSurvivesItsOtherForms(double degrees)
    {
        var turn = new Rotation2D(degrees.Degree()).ToAngleAxis()!;
        Assert.Equal(degrees, turn.Angle * turn.AxisZ, 0.001);
        Assert.Equal(degrees, new RotationQuaternion(turn.ToQuaternion()).ToRotation2D()!.Angle, 0.001);
    }

    [Fact]
    public void TheIdentityHasNoAxisAndStillTurnsNothing()
    {
        var turn = new RotationAngleAxis(Quaternion.Identity);
        Assert.Null(turn.ToRotation2D());
        Assert.Equal(Quaternion.Identity, turn.ToQuaternion());
    }
}
