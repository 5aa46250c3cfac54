namespace Gloamvale.Tests.Game;

/// <summary>A test that needs a <see cref="SmallDisk"/>.</summary>
internal sealed class SmallDiskFactAttribute : FactAttribute
{
    private static readonly bool IsAvailable = SmallDisk.IsAvailable();

    public SmallDiskFactAttribute() => Skip = IsAvailable ? null : "Only root can make a disk that is soon full.";
}
