using Salon.GameServer;
using Salon.GameServer.Tests;

return await HouseProgram.Run(args, CoinRooms.All());
