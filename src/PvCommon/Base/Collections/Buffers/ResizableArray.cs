namespace GeneratedCommon.Collections;

/// <summary>A growable byte buffer, which can be cleared without touching its bytes.</summary>
public sealed class ResizableArray : ResizableArray<byte>
{
    public ResizableArray(int capacity)
        : base(capacity)
    {
    }

    public ResizableArray(byte[] array, int count)
        : base(array, count)
    {
    }

    public override void Clear() => Count = 0;
}
