using System.Text;

namespace Quarn;

/// <summary>A file that the engine doesn't interpret.</summary>
public sealed class TextAsset(string name, byte[] bytes)
{
    public string Name { get; } = name;

    public byte[] Bytes { get; } = bytes;

    public string Text => new StreamReader(new MemoryStream(Bytes), Encoding.UTF8).ReadToEnd();
}
