namespace Pelvane.Gloamvale.Game;

/// <summary>What is to become of a file.</summary>
/// <param name="fileName">The file.</param>
/// <param name="record">What it will hold, packed but not sealed; null when it will be gone.</param>
/// <param name="apply">Makes it so, on any thread.</param>
internal sealed class SaveChange(string fileName, byte[]? record, Action apply)
{
    public string FileName => fileName;

    public byte[]? Record => record;

    public void Apply() => apply();
}
