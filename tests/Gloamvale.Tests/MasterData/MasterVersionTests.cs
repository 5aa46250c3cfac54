using Pelvane.Gloamvale;

namespace Gloamvale.Tests.MasterData;

public sealed class MasterVersionTests
{
    [Fact]
    public void VersionsAreEqualTableByTable()
    {
        var versions = MasterVersion.Latest;
        Assert.Equal(MasterVersion.Latest, versions);
        Assert.Equal(MasterVersion.Latest.GetHashCode(), versions.GetHashCode());
        Assert.Equal(("", ""), (versions.Drama, versions.Gallery));

        versions.Gallery = null;
        Assert.NotEqual(MasterVersion.Latest, versions);
    }
}
