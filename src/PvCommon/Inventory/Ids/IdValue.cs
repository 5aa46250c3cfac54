namespace GeneratedCommon.CommonTypes;

/// <summary>A number that belongs to a record, such as how many there are of it.</summary>
[Record(Key = nameof(Id)), Fast]
public partial record struct IdValue<TAssociated>
{
    public IdValue(int id, int value)
        : this(new Id<TAssociated>(id), value)
    {
    }

    [Field(0)] public Id<TAssociated> Id { get; set; }

    [Field(1)] public int Value { get; set; }
}
