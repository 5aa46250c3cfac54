namespace Pelvane.Gloamvale;

/// <summary>What the save files are enciphered with. Files written with other values can't be read.</summary>
public sealed record SaveCipherSettings
{
    /// <summary>32 letters and digits; empty for files that anybody can read.</summary>
    public string AesKey { get; init; } = "n44YQyxqoi3UJGmaXaNKNcur3hS4Nf7d";

    /// <summary>32 letters and digits.</summary>
    public string AesInitVector { get; init; } = "lzBHrzfedWS4qDHbvR7nTZXMSXHXQJr9";
}
