namespace System;

/// <summary>The type of a signal without a value: null is its only value.</summary>
public sealed class Null
{
    private Null()
    {
    }
}
